import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import type { Dispatch } from '../store/actions';
import { getAppAuthToken } from './appLoginActions';

/**
 * Creates a client that authenticates as the app. It gets the token anew for each try, because the token expires and
 * the launch may have had no network. Having none counts as a transport failure, so a write is queued.
 */
export const createClientAppApi = (dispatch: Dispatch) =>
  new AuthenticatedApiClient(undefined, async (url, options) => {
    const token = await dispatch(getAppAuthToken());
    if (!token) throw new Error('The app has no token');
    const headers = { ...options.headers, Authorization: `Bearer ${token.access_token}` };
    return fetch(url, { ...options, headers });
  });
