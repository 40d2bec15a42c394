import { actionTypes } from '../actionTypes/actionTypes';
import type { Action } from './actions';

/** Wraps the reducer of a slice that holds the user's content, so that a logout restores its initial state. */
export const clearedAtLogout =
  <State>(reducer: (state: State | undefined, action: Action) => State) =>
  (state: State | undefined, action: Action): State =>
    reducer(action.type === actionTypes.RESET ? undefined : state, action);
