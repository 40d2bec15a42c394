/*
 * Keeps the signed-in user, the state of the account deletion request and the app's own token.
 * User records arrive by `SET_CURRENT_USER` or `FETCH_CURRENT_USER` and both pass through
 * `withToken`, so a record without a token does not sign the user out. Refreshed tokens arrive
 * separately and change nothing else in the record.
 */
import { actionTypes } from '../actionTypes/actionTypes';
import { keepIfEqual } from '../collections/collectionHelpers';
import type { Action } from '../store/actions';
import { clearedAtLogout } from '../store/clearedAtLogout';
import type { StateOf } from '../store/featureState';
import { keptAtLogout } from '../store/keptAtLogout';
import { isNewerInStore, recordKey } from '../store/newerInStore';
import { handleSuccess, makeAsyncActionReducer } from '../store/requestState';
import type { AppToken } from './AppToken';
import type { CurrentUserRecord } from './CurrentUserRecord';

/**
 * `setCurrentUser` lists this key among its changes, and the reducer checks the same key before it
 * accepts a fetched user. Both have to use this constant.
 */
export const CURRENT_USER = recordKey('currentUser');

/** A refetched user record comes without its token. */
const withToken = (user: CurrentUserRecord | null, state: CurrentUserRecord | null) =>
  user && state && !user.authentication ? { ...user, authentication: state.authentication } : user;

/** The state is null while nobody is signed in. */
export const currentUser = clearedAtLogout(
  (state: CurrentUserRecord | null = null, action: Action): CurrentUserRecord | null => {
    switch (action.type) {
      case actionTypes.SET_CURRENT_USER:
        return keepIfEqual(state, withToken(action.payload, state));
      // A fetched user is dropped if the store already has a newer one. Otherwise a slow response
      // could undo a change made in the meantime.
      case actionTypes.FETCH_CURRENT_USER:
        return action.phase === 'success' && !isNewerInStore(action, CURRENT_USER)
          ? keepIfEqual(state, withToken(action.payload, state))
          : state;
      // Without a user the state stays null, even if a token refresh ends after logout.
      case actionTypes.SET_CURRENT_USER_TOKEN:
        return state && { ...state, authentication: action.payload };
      default:
        return state;
    }
  },
);

export const deleteAccountRequest = makeAsyncActionReducer(actionTypes.DELETE_ACCOUNT_REQUEST);

export const currentAppToken = keptAtLogout(
  (state: AppToken | null = null, action: Action): AppToken | null =>
    action.type === actionTypes.APP_LOGIN_REQUEST ? handleSuccess(state, action, (_, token) => token) : state,
);

export const currentUserReducers = { currentUser, deleteAccountRequest, currentAppToken };

export type AppTokenState = Pick<StateOf<typeof currentUserReducers>, 'currentAppToken'>;
