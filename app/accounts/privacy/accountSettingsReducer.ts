import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { handleOptimistic } from '@/core/store/handleOptimistic';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';

import { type AccountSettings, initialAccountSettings } from './AccountSettings';
import { settingActionTypes } from './settingActionTypes';

const keysByType = new Map(Object.entries(settingActionTypes).map(([key, type]) => [type, key]));

export const accountSettings = clearedAtLogout(
  (state: AccountSettings = initialAccountSettings, action: Action): AccountSettings => {
    if (action.type === actionTypes.FETCH_ACCOUNT_SETTINGS)
      return handleSuccess(state, action, () => action.payload);
    const key = keysByType.get(action.type);
    if (!key) return state;
    return handleOptimistic(state, action, {
      apply: () => ({ ...state, [key]: action.meta.newState }),
      revert: () => ({ ...state, [key]: action.meta.lastState }),
    });
  },
);

export const toggleCheckInAlertEnabledRequest = makeAsyncActionReducer(
  actionTypes.TOGGLE_CHECK_IN_ALERT_ENABLED,
);
