/*
 * Declares the payloads of the actions that concern the signed-in user, and creates the two that
 * carry data directly into the store.
 */
import type { Async, Plain } from '../actionTypes/ActionShapes';
import { actionTypes } from '../actionTypes/actionTypes';
import type { AuthenticationToken } from '../http/AuthenticationToken';
import type { CurrentUserRecord } from './CurrentUserRecord';
import { CURRENT_USER } from './currentUserReducers';

/**
 * This merges into the shared interface, so the reducers can tell the payload from the action
 * type.
 */
declare module '../actionTypes/ActionShapes' {
  interface ActionShapes {
    SET_CURRENT_USER: Plain<CurrentUserRecord | null>;
    SET_CURRENT_USER_TOKEN: Plain<AuthenticationToken>;
    FETCH_CURRENT_USER: Async<CurrentUserRecord>;
  }
}

/** A record without a token keeps the stored one. */
export const setCurrentUser = (user: CurrentUserRecord | null) => ({
  type: actionTypes.SET_CURRENT_USER,
  payload: user,
  changes: [CURRENT_USER],
});

/**
 * The reducer ignores this while nobody is signed in.
 */
export const setCurrentUserToken = (token: AuthenticationToken) => ({
  type: actionTypes.SET_CURRENT_USER_TOKEN,
  payload: token,
});
