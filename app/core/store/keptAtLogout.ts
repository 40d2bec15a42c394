import type { Action, AnyAction } from './actions';

/** Wraps the reducer of a slice that belongs to the app or to the device, so that a logout leaves it alone. */
export const keptAtLogout =
  <State>(reducer: (state: State | undefined, action: Action) => State) =>
  (state: State | undefined, action: AnyAction): State =>
    reducer(state, action as Action);
