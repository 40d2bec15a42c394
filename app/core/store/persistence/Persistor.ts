import type { Middleware, Reducer, Store } from 'redux';

import type { Plain } from '../../actionTypes/ActionShapes';
import { waitAtMost } from '../../time/waitAtMost';
import type { AnyAction } from '../actions';
import { WRITE_AHEAD } from './persistFirst';
import type { DeviceStores } from './SliceStorage';
import { type ReportProblem, type Slices, StateStorage, type StorageConfig } from './StateStorage';
import { StorageWriter } from './StorageWriter';
import { withReadRetries } from './withReadRetries';

declare module '../../actionTypes/ActionShapes' {
  interface ActionShapes {
    /** It carries restored slices. Reducers see it after their state has been replaced. */
    PERSISTED_STATE_RESTORED: Plain<Slices>;
  }
}

const PERSISTED_STATE_RESTORED = 'PERSISTED_STATE_RESTORED';

/** Wraps a reducer so that restored slices are merged into its state. */
export const restorable =
  <State extends object>(reducer: Reducer<State, AnyAction>): Reducer<State, AnyAction> =>
  (state, action) =>
    reducer(
      state && action.type === PERSISTED_STATE_RESTORED
        ? { ...state, ...(action.payload as Partial<State>) }
        : state,
      action,
    );

/** In milliseconds. Storage that hangs must not keep anybody signed in or out. */
const LONGEST_WRITE_AHEAD = 2000;

type Options<State> = {
  /** The store's own reducer, which must be pure: it also tells what a write ahead has to store. */
  reducer: Reducer<State, AnyAction>;
  storages: readonly StorageConfig[];
  device: DeviceStores;
  /** Calls the listener when the app goes to the background, where it may be killed. */
  onBackground(listener: () => void): void;
  report: ReportProblem;
};

const createSignal = () => {
  let send: () => void = () => undefined;
  const sent = new Promise<void>((resolve) => {
    send = resolve;
  });
  return { sent, send };
};

/** Persists parts of a store's state and restores them at the next launch. */
export class Persistor<State extends Slices> {
  private readonly writers: StorageWriter[] = [];
  /** Every write includes their results, or a later one could store an ended session again. */
  private readonly actionsAhead = new Set<AnyAction>();
  private acceptsActions = false;
  private readonly smallStorages = createSignal();
  private readonly demand = createSignal();
  private readonly allStorages = createSignal();

  /** Resolves once all but the large storages are restored: the user and the settings, which the first screen needs. */
  readonly sessionRestored = this.smallStorages.sent;

  constructor(private readonly options: Options<State>) {}

  /**
   * This must be the store's first middleware. An action dispatched before the restore would read or change state
   * that is about to be replaced, so it is deferred, in order, and its `dispatch` returns a promise.
   */
  readonly middleware: Middleware = () => (next) => {
    const accept = (action: AnyAction) => {
      if (action.type === WRITE_AHEAD) return this.writeAhead(action.payload as AnyAction);
      this.actionsAhead.delete(action);
      return next(action);
    };
    return (action) =>
      this.acceptsActions || (action as AnyAction).type === PERSISTED_STATE_RESTORED
        ? accept(action as AnyAction)
        : this.allStorages.sent.then(() => accept(action as AnyAction));
  };

  async start(store: Store) {
    await this.restoreStorages(store, { large: false });
    this.smallStorages.send();

    await this.demand.sent;
    await this.restoreStorages(store, { large: true });
    this.acceptsActions = true;
    this.allStorages.send();
    // Awaiting lets the deferred actions run first, so their changes are part of the first write.
    await this.allStorages.sent;

    const onStateChange = () => this.writers.forEach((writer) => writer.onStateChange());
    store.subscribe(onStateChange);
    onStateChange();
    this.options.onBackground(() => void this.flush());
  }

  /** Resolves once all persisted state is in the store. The first call starts reading the large storages. */
  restoreAll() {
    this.demand.send();
    return this.allStorages.sent;
  }

  /** Writes pending changes now. Resolves when every write has succeeded or failed once. */
  async flush() {
    await Promise.all(this.writers.map((writer) => writer.flush()));
  }

  private async writeAhead(action: AnyAction) {
    this.actionsAhead.add(action);
    await waitAtMost(LONGEST_WRITE_AHEAD, this.flush());
  }

  private getStateAhead(store: Store): State {
    const { reducer } = this.options;
    return [...this.actionsAhead].reduce((state, action) => reducer(state, action), store.getState());
  }

  private async restoreStorages(store: Store, { large }: { large: boolean }) {
    const storages = this.options.storages.filter(({ isLarge = false }) => isLarge === large);
    const parts = await Promise.all(storages.map((config) => this.restore(config, store)));
    store.dispatch({ type: PERSISTED_STATE_RESTORED, payload: Object.assign({}, ...parts) });
  }

  private async restore(config: StorageConfig, store: Store): Promise<Slices> {
    const { within, name } = config;
    const { report } = this.options;
    const getSlices = () => {
      const state = this.getStateAhead(store);
      return within ? (state[within] as Slices) : state;
    };
    const device = withReadRetries(this.options.device, (error) => report('Unreadable secret', name, error));
    const storage = new StateStorage(config, device, report);
    try {
      const slices = await storage.read(getSlices());
      this.writers.push(new StorageWriter(storage, getSlices, report));
      return within ? { [within]: { ...getSlices(), ...slices } } : slices;
    } catch (error) {
      // No writer is created, because storage may hold good data that the next launch can read.
      report('Unreadable state', name, error);
      return {};
    }
  }
}
