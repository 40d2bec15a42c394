/*
 * Tracks the progress of the login and logout requests, and derives the state's type from the same
 * object, so that selectors such as the one in Login follow its keys.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

export const sessionReducers = {
  loginRequest: makeAsyncActionReducer(actionTypes.LOGIN_REQUEST),
  logoutRequest: makeAsyncActionReducer(actionTypes.LOGOUT),
};

export type SessionState = StateOf<typeof sessionReducers>;
