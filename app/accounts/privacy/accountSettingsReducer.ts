import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action, Success } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { handleOptimistic } from '@/core/store/handleOptimistic';
import { isNewerInStore, recordKey } from '@/core/store/newerInStore';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import { type AccountSettings, initialAccountSettings } from './AccountSettings';
import { type SettingActionType, settingActionTypes } from './settingActionTypes';

const isSettingChange = (action: Action): action is Action<SettingActionType> =>
  Object.values<string>(settingActionTypes).includes(action.type);

export const settingKey = (key: keyof AccountSettings) => recordKey('accountSetting', key);

const mergeFetched = (state: AccountSettings, action: Success<'FETCH_ACCOUNT_SETTINGS'>): AccountSettings => {
  const keys = Object.keys(state) as (keyof AccountSettings)[];
  const changed = keys.filter((key) => isNewerInStore(action, settingKey(key)));
  return { ...action.payload, ...Object.fromEntries(changed.map((key) => [key, state[key]])) };
};

export const accountSettings = clearedAtLogout(
  (state: AccountSettings = initialAccountSettings, action: Action): AccountSettings => {
    if (action.type === actionTypes.FETCH_ACCOUNT_SETTINGS)
      return action.phase === 'success' ? mergeFetched(state, action) : state;
    if (!isSettingChange(action)) return state;
    const { name, lastState, newState } = action.meta;
    return handleOptimistic(state, action, {
      apply: () => ({ ...state, [name]: newState }),
      revert: () => ({ ...state, [name]: lastState }),
    });
  },
);

export const toggleCheckInAlertEnabledRequest = makeAsyncActionReducer(
  actionTypes.TOGGLE_CHECK_IN_ALERT_ENABLED,
);

export const accountSettingsReducers = { accountSettings, toggleCheckInAlertEnabledRequest };

export type AccountSettingsState = StateOf<typeof accountSettingsReducers>;
