import { actionTypes } from '../actionTypes/actionTypes';
import { keepIfEqual } from '../collections/collectionHelpers';
import type { Action } from '../store/actions';
import { clearedAtLogout } from '../store/clearedAtLogout';
import type { StateOf } from '../store/featureState';
import { keptAtLogout } from '../store/keptAtLogout';
import { handleSuccess, makeAsyncActionReducer } from '../store/requestState';
import type { AppToken } from './AppToken';
import type { CurrentUserRecord } from './CurrentUserRecord';

/** The state is null while nobody is signed in. */
export const currentUser = clearedAtLogout(
  (state: CurrentUserRecord | null = null, action: Action): CurrentUserRecord | null => {
    switch (action.type) {
      case actionTypes.SET_CURRENT_USER: {
        const user = action.payload;
        // A refetched user record comes without its token.
        const lacksToken = user && state && !user.authentication;
        return keepIfEqual(state, lacksToken ? { ...user, authentication: state.authentication } : user);
      }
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
