/*
 * Keeps the state of the request that saves an account edit, whose `sending` flag the form reads.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

export const myAccountReducers = {
  editAccountRequest: makeAsyncActionReducer(actionTypes.EDIT_ACCOUNT_REQUEST),
};

export type MyAccountState = StateOf<typeof myAccountReducers>;
