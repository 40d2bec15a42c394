import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { handleSuccess } from '@/core/store/requestState';

import { type AccountSettings, initialAccountSettings } from './AccountSettings';

export const accountSettings = clearedAtLogout(
  (state: AccountSettings = initialAccountSettings, action: Action): AccountSettings =>
    action.type === actionTypes.FETCH_ACCOUNT_SETTINGS
      ? handleSuccess(state, action, () => action.payload)
      : state,
);
