import { actionTypes } from '@/core/actionTypes/actionTypes';
import { clearUserCaches } from '@/core/cache/caches';
import { DeviceAssociation } from '@/core/devices/DeviceAssociation';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import { RealtimeClient } from '@/core/realtime/RealtimeClient';
import { createLogErrorInBugsnag } from '@/core/reporting/createLogErrorInBugsnag';
import type { ActionResult, Dispatch, Thunk } from '@/core/store/actions';
import { NavigationService } from '@/screen/NavigationService';

const logLogoutError = createLogErrorInBugsnag('Logout Error');

/** The device must be unregistered, or its next user gets the former one's notifications. */
const freeDeviceFromUser = async (api: AuthenticatedApiClient) => {
  try {
    await new DeviceAssociation(api).dissociate();
  } catch (failure) {
    // A user whose session has expired can no longer unregister the device, which must not block the logout.
    if (api.authenticationToken && ifIsNetworkRequestFailedError(failure)) throw failure;
  }
};

/** Removes the session and the user's content from this device, without telling the server. */
export const clearSession = (): Thunk<Promise<void>> => async (dispatch) => {
  await clearUserCaches().catch((failure: unknown) =>
    logLogoutError(failure, "Can't clear the user's caches"),
  );
  NavigationService.navigate('landing');
  RealtimeClient.destroyInstance();
  dispatch({ type: actionTypes.SET_CURRENT_USER, payload: null });
  dispatch({ type: actionTypes.RESET });
};

const endSession = async (dispatch: Dispatch, api: AuthenticatedApiClient) => {
  await freeDeviceFromUser(api);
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
