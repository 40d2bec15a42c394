import type { Async } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { clearUserCaches } from '@/core/cache/caches';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { RealtimeClient } from '@/core/realtime/RealtimeClient';
import { createLogErrorInBugsnag } from '@/core/reporting/createLogErrorInBugsnag';
import type { ActionResult, Dispatch, Thunk } from '@/core/store/actions';
import { awaitAsUser } from '@/core/store/awaitAsUser';
import { persistFirst } from '@/core/store/persistence/persistFirst';
import { dismissAlerts } from '@/platform/alert';
import { showError } from '@/screen/banners/infoMessageActions';
import { NavigationService } from '@/screen/navigation/NavigationService';

import { freeDeviceFromUser } from './freeDeviceFromUser';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    LOGOUT: Async<void>;
  }
}

const logLogoutError = createLogErrorInBugsnag('Logout Error');

/** Removes the session and the user's content from this device, without telling the server. */
export const clearSession = (): Thunk<Promise<void>> => async (dispatch) => {
  await clearUserCaches().catch((failure: unknown) =>
    logLogoutError(failure, "Can't clear the user's caches"),
  );
  const leaveSession = () => {
    dismissAlerts();
    // A session can end at any moment, and without the user there is nothing to save.
    NavigationService.forceNavigate('landing');
    RealtimeClient.destroyInstance();
  };
  // Whoever sees the landing screen may close the app, and must not be signed in again by the next launch.
  await dispatch(persistFirst({ type: actionTypes.RESET }, leaveSession));
};

const endSession = async (dispatch: Dispatch, api: AuthenticatedApiClient) => {
  const freed = await dispatch(awaitAsUser(freeDeviceFromUser(api)));
  if (freed.stale) return;
  if (freed.error) throw freed.payload;
  await dispatch(clearSession());
};

let logoutUnderWay: Promise<ActionResult> | undefined;

/** Unregistering the device may itself get a 401 and trigger a second logout. */
export const logout = (): Thunk<Promise<ActionResult>> => (dispatch, _getState, api) => {
  logoutUnderWay ??= dispatch({ type: actionTypes.LOGOUT, promise: endSession(dispatch, api) }).finally(
    () => {
      logoutUnderWay = undefined;
    },
  );
  return logoutUnderWay;
};

/**
 * Ends a session that the server no longer accepts. The banner comes last, so that it replaces whatever the failed
 * request's screen has said.
 */
export const endExpiredSession = (): Thunk<Promise<void>> => async (dispatch) => {
  if (logoutUnderWay) return;
  await dispatch(logout());
  dispatch(showError('general_errors_session_expired'));
};
