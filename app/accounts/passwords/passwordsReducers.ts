/*
 * Builds one request reducer for each password action type and derives the state type from that
 * same object, so a reducer added here appears in PasswordsState too.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

export const passwordsReducers = {
  forgotPasswordRequest: makeAsyncActionReducer(actionTypes.FORGOT_PASSWORD_REQUEST),
  changePasswordRequest: makeAsyncActionReducer(actionTypes.CHANGE_PASSWORD_REQUEST),
  setNewPasswordRequest: makeAsyncActionReducer(actionTypes.SET_NEW_PASSWORD_REQUEST),
};

export type PasswordsState = StateOf<typeof passwordsReducers>;
