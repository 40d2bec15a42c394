/*
 * Makes one reducer for each sign-up request, so creation, activation and code sending are tracked
 * independently, and derives the type of their state from that map.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

export const signUpReducers = {
  createAccountRequest: makeAsyncActionReducer(actionTypes.CREATE_ACCOUNT_REQUEST),
  activateAccountRequest: makeAsyncActionReducer(actionTypes.ACTIVATE_ACCOUNT_REQUEST),
  sendActivationCodeRequest: makeAsyncActionReducer(actionTypes.SEND_ACTIVATION_CODE_REQUEST),
};

export type SignUpState = StateOf<typeof signUpReducers>;
