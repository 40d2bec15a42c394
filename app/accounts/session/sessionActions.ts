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

/** Otherwise the next person on this device gets the former one's notifications. */
const freeDeviceFromUser = async (api: AuthenticatedApiClient) => {
  try {
    await new DeviceAssociation(api).dissociate();
  } catch (failure) {
    // A user whom the server has signed out can't free the device any more, and must not be kept signed in for it.
    if (api.authenticationToken && ifIsNetworkRequestFailedError(failure)) throw failure;
  }
};

const endSession = async (dispatch: Dispatch, api: AuthenticatedApiClient) => {
  await freeDeviceFromUser(api);
  await clearUserCaches().catch((failure: unknown) =>
    logLogoutError(failure, "Can't clear the user's caches"),
  );
  NavigationService.navigate('landing');
  RealtimeClient.destroyInstance();
  dispatch({ type: actionTypes.SET_CURRENT_USER, payload: null });
  dispatch({ type: actionTypes.RESET });
};

let logoutUnderWay: Promise<ActionResult> | undefined;

/** Freeing the device may itself find out that the session is over, and ask for another logout. */
export const logout = (): Thunk<Promise<ActionResult>> => (dispatch, _getState, api) => {
  logoutUnderWay ??= dispatch({ type: actionTypes.LOGOUT, promise: endSession(dispatch, api) }).finally(
    () => {
      logoutUnderWay = undefined;
    },
  );
  return logoutUnderWay;
};
