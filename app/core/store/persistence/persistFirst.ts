import type { Plain } from '../../actionTypes/ActionShapes';
import type { Action, AnyAction, PlainType, Thunk } from '../actions';

declare module '../../actionTypes/ActionShapes' {
  interface ActionShapes {
    /** The payload is an action that will be dispatched once the device has stored the state that it leads to. */
    WRITE_AHEAD: Plain<AnyAction>;
  }
}

export const WRITE_AHEAD = 'WRITE_AHEAD';

/**
 * Dispatches an action once its result is stored, so that what a screen shows is still true if the app is closed at that
 * moment. Storage that fails or hangs delays it for a moment only. `prepare` runs right before reducers see the action.
 */
export const persistFirst =
  (action: Action<PlainType>, prepare?: () => void): Thunk<Promise<void>> =>
  async (dispatch) => {
    // The persistor answers this action with a promise.
    await Promise.resolve(dispatch({ type: WRITE_AHEAD, payload: action }));
    prepare?.();
    dispatch(action);
  };
