import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { handleOptimistic } from '@/core/store/handleOptimistic';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';

import { type AccountSettings, initialAccountSettings } from './AccountSettings';
import { type SettingActionType, settingActionTypes } from './settingActionTypes';

const keysByType = new Map<string, string>(
  Object.entries(settingActionTypes).map(([key, type]) => [type, key]),
);

const isSettingChange = (action: Action): action is Action<SettingActionType> => keysByType.has(action.type);

export const accountSettings = clearedAtLogout(
  (state: AccountSettings = initialAccountSettings, action: Action): AccountSettings => {
    if (action.type === actionTypes.FETCH_ACCOUNT_SETTINGS)
      return handleSuccess(state, action, (_, payload) => payload);
    if (!isSettingChange(action)) return state;
    const withSetting = (value: unknown) => ({ ...state, [keysByType.get(action.type) ?? '']: value });
    return handleOptimistic(state, action, {
      apply: () => withSetting(action.meta.newState),
      revert: () => withSetting(action.meta.lastState),
    });
  },
);

export const toggleCheckInAlertEnabledRequest = makeAsyncActionReducer(
  actionTypes.TOGGLE_CHECK_IN_ALERT_ENABLED,
);

export const accountSettingsReducers = { accountSettings, toggleCheckInAlertEnabledRequest };

export type AccountSettingsState = StateOf<typeof accountSettingsReducers>;
