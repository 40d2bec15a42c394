import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

export const passwordsReducers = {
  setNewPasswordRequest: makeAsyncActionReducer(actionTypes.SET_NEW_PASSWORD_REQUEST),
};

export type PasswordsState = StateOf<typeof passwordsReducers>;
