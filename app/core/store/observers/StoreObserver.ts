export type ObservedStore<State> = {
  getState(): State;
  subscribe(listener: () => void): () => void;
};

/**
 * Calls `onChange` whenever the selected part of the state changes. Observers run on every action, so `select` must
 * be cheap.
 */
export abstract class StoreObserver<State, Part> {
  protected _unsubscribeFromStore: (() => void) | null = null;
  private lastSelected: Part | null = null;

  constructor(protected readonly store: ObservedStore<State>) {}

  start(): this {
    this._unsubscribeFromStore ??= this.store.subscribe(() => this._onStoreUpdated());
    return this;
  }

  stop(): this {
    this._unsubscribeFromStore?.();
    this._unsubscribeFromStore = null;
    return this;
  }

  protected abstract select(state: State): Part | null;
  protected abstract onChange(part: Part | null): void;

  private _onStoreUpdated() {
    const part = this.select(this.store.getState());
    if (part === this.lastSelected) return;
    this.lastSelected = part;
    this.onChange(part);
  }
}
