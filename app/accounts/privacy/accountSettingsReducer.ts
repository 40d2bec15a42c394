/*
 * Holds the account settings in the store, starting from the defaults. A successful fetch fills in
 * the server's values without overwriting settings for which the store has something newer. A
 * change of one setting is recognised by its action type and left to `followSetting`, with the
 * name and value from the action's `meta`.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action, Success } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { followSetting, type Settings } from '@/core/store/followSetting';
import { isNewerInStore, recordKey } from '@/core/store/newerInStore';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import { type AccountSettings, initialAccountSettings } from './AccountSettings';
import { type SettingActionType, settingActionTypes } from './settingActionTypes';

const isSettingChange = (action: Action): action is Action<SettingActionType> =>
  Object.values<string>(settingActionTypes).includes(action.type);

/**
 * The setters put this key in `changes` and the reducer looks it up again, so both must build it
 * here or newer values would not be found.
 */
export const settingKey = (key: keyof AccountSettings) => recordKey('accountSetting', key);

type State = Settings<AccountSettings> & {
  /** Without it these are the defaults, and say nothing about this user. */
  isFetched?: true;
};

/**
 * If the payload has age true while the store holds a newer false, false stays. For a setting that
 * is not newer, the old entry in `onServer` is dropped and the payload's value stands.
 */
const mergeFetched = (state: State, action: Success<'FETCH_ACCOUNT_SETTINGS'>): State => {
  const keepNewer = <Values extends object>(values: Values) =>
    Object.fromEntries(
      Object.entries(values).filter(([key]) =>
        isNewerInStore(action, settingKey(key as keyof AccountSettings)),
      ),
    );
  // The order matters: kept values must come after the payload to win over it. `onServer` and
  // `isFetched` come last because `keepNewer` also runs over those two keys of the state.
  return {
    ...action.payload,
    ...keepNewer(state),
    onServer: keepNewer(state.onServer ?? {}),
    isFetched: true,
  };
};

export const accountSettings = clearedAtLogout(
  (state: State = initialAccountSettings, action: Action): State => {
    // The other phases leave the state alone, so a failed fetch does not set `isFetched`.
    if (action.type === actionTypes.FETCH_ACCOUNT_SETTINGS)
      return action.phase === 'success' ? mergeFetched(state, action) : state;
    if (!isSettingChange(action)) return state;
    const { name, newState } = action.meta;
    return followSetting(state, action, name, newState, settingKey(name));
  },
);

export const toggleCheckInAlertEnabledRequest = makeAsyncActionReducer(
  actionTypes.TOGGLE_CHECK_IN_ALERT_ENABLED,
);

export const accountSettingsReducers = { accountSettings, toggleCheckInAlertEnabledRequest };

export type AccountSettingsState = StateOf<typeof accountSettingsReducers>;
