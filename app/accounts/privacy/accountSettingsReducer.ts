import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';

import { type AccountSettings, initialAccountSettings } from './AccountSettings';

const accountSettings = (state: AccountSettings = initialAccountSettings, action: Action): AccountSettings =>
  action.type === actionTypes.FETCH_ACCOUNT_SETTINGS
    ? handleSuccess(state, action, () => action.payload)
    : state;

export const accountsReducers = {
  accountSettings,
  setNewPasswordRequest: makeAsyncActionReducer(actionTypes.SET_NEW_PASSWORD_REQUEST),
};
