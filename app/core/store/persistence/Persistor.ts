import type { Middleware, Reducer, Store } from 'redux';

import type { Action } from '../actions';
import type { DeviceStores } from './SliceStorage';
import { type ReportProblem, type Slices, StateStorage, type StorageConfig } from './StateStorage';
import { StorageWriter } from './StorageWriter';
import { withReadRetries } from './withReadRetries';

/** Carries what was restored. Reducers see it once, when their slices already have it. */
const PERSISTED_STATE_RESTORED = 'PERSISTED_STATE_RESTORED';

/** Lets the restored slices into the state of a reducer. */
export const restorable =
  <State extends object>(reducer: Reducer<State, Action>): Reducer<State, Action> =>
  (state, action) =>
    reducer(
      state && action.type === PERSISTED_STATE_RESTORED ? { ...state, ...action.payload } : state,
      action,
    );

type Options = {
  storages: readonly StorageConfig[];
  device: DeviceStores;
  /** Calls back when the app may be stopped soon. */
  onBackground(listener: () => void): void;
  report: ReportProblem;
};

/** Keeps parts of a store's state on the device, and brings them back at the next start. */
export class Persistor {
  private readonly writers: StorageWriter[] = [];
  private readonly listeners = new Set<() => void>();
  private hasRestored = false;
  private endRestore: () => void = () => undefined;

  /** Resolves when the store has the state of the last start. */
  readonly restored = new Promise<void>((resolve) => {
    this.endRestore = resolve;
  });

  constructor(private readonly options: Options) {}

  /**
   * The first middleware of the store. What is dispatched before the state is restored would read or change a state
   * that is about to be replaced: it waits, in its order, and its `dispatch` returns a promise.
   */
  readonly waitUntilRestored: Middleware = () => (next) => (action) =>
    this.hasRestored || (action as Action).type === PERSISTED_STATE_RESTORED
      ? next(action)
      : this.restored.then(() => next(action));

  async start(store: Store) {
    const parts = await Promise.all(this.options.storages.map((config) => this.restore(config, store)));
    store.dispatch({ type: PERSISTED_STATE_RESTORED, payload: Object.assign({}, ...parts) });
    this.hasRestored = true;
    this.endRestore();
    // Resumes after the actions that have waited: the first screen is drawn from what they leave.
    await this.restored;
    this.listeners.forEach((listener) => listener());

    const onStateChange = () => this.writers.forEach((writer) => writer.onStateChange());
    store.subscribe(onStateChange);
    onStateChange();
    this.options.onBackground(() => void this.flush());
  }

  /** Writes at once what has changed. Resolves when all of it is on the device, or was refused once. */
  async flush() {
    await Promise.all(this.writers.map((writer) => writer.flush()));
  }

  readonly isRestored = () => this.hasRestored;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  private async restore(config: StorageConfig, store: Store): Promise<Slices> {
    const { within, name } = config;
    const { report } = this.options;
    const getSlices = () => (within ? store.getState()[within] : store.getState());
    const device = withReadRetries(this.options.device, (error) => report('Unreadable secret', name, error));
    const storage = new StateStorage(config, device, report);
    try {
      const slices = await storage.read(getSlices());
      this.writers.push(new StorageWriter(storage, getSlices, report));
      return within ? { [within]: { ...getSlices(), ...slices } } : slices;
    } catch (error) {
      // Without a writer: a good copy may be there, and the next start may be able to read it.
      report('Unreadable state', name, error);
      return {};
    }
  }
}
