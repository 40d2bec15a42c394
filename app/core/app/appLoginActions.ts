/*
 * Obtains the token with which the app itself authenticates. A stored token is returned as long as
 * it is valid; otherwise, if the device is connected, a login request is dispatched as an action
 * and its outcome is awaited. Both the creation date and the expiry check use the device's clock.
 */
import { networkStatus } from '@/platform/networkStatus';

import type { Async } from '../actionTypes/ActionShapes';
import { actionTypes } from '../actionTypes/actionTypes';
import { appLoginURL } from '../http/apiURLs';
import type { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import { withResponseTimeout } from '../http/transportFailure';
import { settings } from '../settings';
import type { ActionResult, Thunk } from '../store/actions';
import type { AppToken } from '../user/AppToken';
import type { AppTokenState } from '../user/currentUserReducers';

declare module '../actionTypes/ActionShapes' {
  interface ActionShapes {
    APP_LOGIN_REQUEST: Async<AppToken>;
  }
}

/**
 * The lifetime is in seconds and dates count milliseconds, so 3600 adds 3,600,000.
 */
export const getTokenExpirationDate = ({ created_at, expires_in }: AppToken) =>
  new Date(created_at.getTime() + expires_in * 1000);

export const isTokenExpired = (token: AppToken) => getTokenExpirationDate(token).getTime() < Date.now();

/**
 * As a type guard it also rules out null, so a caller can use the token without another check.
 */
export const isTokenValid = (token: AppToken | null): token is AppToken =>
  token !== null && !isTokenExpired(token);

const requestAppToken = async (api: AuthenticatedApiClient): Promise<AppToken> => {
  const { json } = await api.post(appLoginURL, {
    oauth_client_id: settings.APP_CLIENT_ID,
    oauth_client_secret: settings.APP_CLIENT_SECRET,
    client_name: settings.APP_CLIENT_NAME,
  });
  // Without this, a response that lacks a token would count as a successful login.
  if (!json?.data?.access_token) throw new Error('The response to the app login holds no token');
  // The creation date comes after the spread, so it wins over a field of that name in the
  // response.
  return { ...json.data, created_at: new Date() };
};

/** Fetches the app's own token, which authenticates requests while nobody is signed in. */
export const appLogin = (): Thunk<Promise<ActionResult<AppToken>>> => (dispatch, _getState, api) =>
  dispatch({ type: actionTypes.APP_LOGIN_REQUEST, promise: withResponseTimeout(requestAppToken(api)) });

/** Resolves to null when the stored token has expired and a new one can't be fetched. */
export const getAppAuthToken =
  (): Thunk<Promise<AppToken | null>, AppTokenState> => async (dispatch, getState) => {
    const { currentAppToken } = getState();
    if (isTokenValid(currentAppToken)) return currentAppToken;
    const { isConnected } = await networkStatus.fetch();
    if (!isConnected) return null;
    const result = await dispatch(appLogin());
    // A failed login arrives here as a result with an error flag.
    return result.error ? null : result.payload;
  };
