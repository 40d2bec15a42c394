import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { handleOptimistic } from '@/core/store/handleOptimistic';
import { keptAtLogout } from '@/core/store/keptAtLogout';
import { makeAsyncActionReducer } from '@/core/store/requestState';

type NotificationsSettings = {
  /** The device is registered for notifications. */
  notificationsSystemEnabled: boolean;
  /** It also shows them while the app is closed. */
  pushNotificationsEnabled: boolean;
};

/** Both hold just the settings that the switch changes. */
export type SettingsChange = Record<'originalState' | 'newState', Partial<NotificationsSettings>>;

const { TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED, TOGGLE_PUSH_NOTIFICATIONS_ENABLED } = actionTypes;

const initialSettings: NotificationsSettings = {
  notificationsSystemEnabled: true,
  pushNotificationsEnabled: true,
};

/** The settings belong to the device, so a logout leaves them alone. */
const notificationsSettings = (
  state: NotificationsSettings = initialSettings,
  action: Action,
): NotificationsSettings => {
  if (
    action.type !== TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED &&
    action.type !== TOGGLE_PUSH_NOTIFICATIONS_ENABLED
  )
    return state;
  return handleOptimistic(state, action, {
    apply: () => ({ ...state, ...action.meta.newState }),
    revert: () => ({ ...state, ...action.meta.originalState }),
  });
};

export const notificationsSettingsReducers = {
  notificationsSettings: keptAtLogout(notificationsSettings),
  toggleNotificationsSystemEnabledRequest: makeAsyncActionReducer(TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED),
  togglePushNotificationsEnabledRequest: makeAsyncActionReducer(TOGGLE_PUSH_NOTIFICATIONS_ENABLED),
};

export type NotificationsSettingsState = StateOf<typeof notificationsSettingsReducers>;
