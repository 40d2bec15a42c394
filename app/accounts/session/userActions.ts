import { actionTypes } from '@/core/actionTypes/actionTypes';
import { DeviceAssociation } from '@/core/devices/DeviceAssociation';
import { showActivateAccountScreen } from '@/core/edition/appConfig';
import { userInformationURL } from '@/core/http/apiURLs';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { AuthenticationToken } from '@/core/http/AuthenticationToken';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { persistFirst } from '@/core/store/persistence/persistFirst';
import { setCurrentUser } from '@/core/user/currentUserActions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import { NavigationService } from '@/screen/navigation/NavigationService';

import { freeDeviceFromUser } from './freeDeviceFromUser';
import { parseUser } from './parseUser';
import { clearSession } from './sessionActions';

const requestUser = async (api: AuthenticatedApiClient) =>
  parseUser((await api.get(userInformationURL)).json?.data);

const CANCELLED = 'The person has cancelled the sign-in';

const enterMainApp = () => NavigationService.navigate('main');

/**
 * Every way of signing in ends here. It rejects with the failure of its request, or when the person has cancelled it, and
 * then changes nothing.
 */
export const fetchCurrentUser =
  (
    authentication: AuthenticationToken,
    navigateAfter = false,
    cancelled?: AbortSignal,
  ): Thunk<Promise<CurrentUserRecord>, CurrentUserState> =>
  async (dispatch, getState, sharedApi) => {
    // The shared client gets the token from the store, so that no other request uses it before the user is known.
    const api = new AuthenticatedApiClient();
    api.authenticationToken = authentication;
    api.headers.language = sharedApi.headers.language;
    const user = { ...(await requestUser(api)), authentication };
    if (cancelled?.aborted) throw new Error(CANCELLED);
    // A device that the server doesn't know only misses push notifications.
    await new DeviceAssociation(api).associate().catch(() => undefined);
    if (cancelled?.aborted) {
      void freeDeviceFromUser(api).catch(() => undefined);
      throw new Error(CANCELLED);
    }

    // A password-reset link leads to the login even while somebody else is signed in.
    const formerUserID = getCurrentUserID(getState());
    if (formerUserID !== null && formerUserID !== user.id) await dispatch(clearSession());
    await dispatch(persistFirst(setCurrentUser(user)));

    if (!navigateAfter) return user;
    if (user.activated || !showActivateAccountScreen) enterMainApp();
    else NavigationService.navigate('activateAccount', { navigateToNextScreen: enterMainApp });
    return user;
  };

/** Replaces the signed-in user's record. It leaves the token alone, which may be refreshed during a request. */
export const updateCurrentUser =
  (user: CurrentUserRecord): Thunk<void, CurrentUserState> =>
  (dispatch, getState) => {
    // After a logout a late response must not sign the user in again.
    if (getCurrentUserID(getState()) === user.id) dispatch(setCurrentUser(user));
  };

export const reloadCurrentUser =
  (): Thunk<Promise<CurrentUserRecord>, CurrentUserState> => async (dispatch, _getState, api) => {
    const user = await requestUser(api);
    dispatch(updateCurrentUser(user));
    return user;
  };

/** Reads the signed-in user again, whom another device may have changed. */
export const refreshCurrentUser =
  (): Thunk<Promise<ActionResult<CurrentUserRecord>>> => (dispatch, _getState, api) =>
    dispatch({ type: actionTypes.FETCH_CURRENT_USER, promise: requestUser(api) });
