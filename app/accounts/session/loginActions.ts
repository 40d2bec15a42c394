/*
 * Signs a user in with an email address and a password. `login` first trades them for a token and
 * then fetches the user with it, both under a single LOGIN_REQUEST.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { loginURL } from '@/core/http/apiURLs';
import type { OpenForm } from '@/core/http/OpenForm';
import type { ActionResult, Thunk } from '@/core/store/actions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';

import { requestToken } from './requestToken';
import { fetchCurrentUser } from './userActions';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    LOGIN_REQUEST: Async<CurrentUserRecord>;
    RESET_LOGIN_REQUEST: Plain;
  }
}

/**
 * The request stays pending until the fetch of the user has settled, not just until the token
 * arrives. If the token request fails, no user is fetched.
 */
export const login =
  (email: string, password: string, form?: OpenForm): Thunk<Promise<ActionResult<CurrentUserRecord>>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type: actionTypes.LOGIN_REQUEST,
      promise: requestToken(api, loginURL, { email, password }, 'LOGIN', form).then((token) =>
        dispatch(fetchCurrentUser(token, true, form?.discarded)),
      ),
    });

export const resetLoginRequest = () => ({ type: actionTypes.RESET_LOGIN_REQUEST });
