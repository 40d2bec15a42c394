import type { Plain } from '../actionTypes/ActionShapes';
import { actionTypes } from '../actionTypes/actionTypes';
import type { Action, AnyAction } from './actions';

declare module '../actionTypes/ActionShapes' {
  interface ActionShapes {
    /** It removes what belongs to the user: at a logout, or when a launch finds data of a former user. */
    RESET: Plain;
  }
}

/** Wraps the reducer of a slice that holds the user's content, so that a logout restores its initial state. */
export const clearedAtLogout =
  <State>(reducer: (state: State | undefined, action: Action) => State) =>
  (state: State | undefined, action: AnyAction): State =>
    reducer(action.type === actionTypes.RESET ? undefined : state, action as Action);
