import type { Async } from '../actionTypes/ActionShapes';
import { actionTypes } from '../actionTypes/actionTypes';
import type { ActionResult, Thunk } from './actions';

declare module '../actionTypes/ActionShapes' {
  interface ActionShapes {
    AWAIT_AS_USER: Async;
  }
}

/**
 * Awaits what has to end before a write can be sent, such as the search for the device's position. When the result is
 * stale, the user has changed meanwhile, and the next one must not get what the former has asked for.
 */
export const awaitAsUser =
  <Payload>(promise: Promise<Payload>): Thunk<Promise<ActionResult<Payload>>> =>
  (dispatch) =>
    dispatch({ type: actionTypes.AWAIT_AS_USER, promise }) as Promise<ActionResult<Payload>>;
