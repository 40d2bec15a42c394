/*
 * Holds the two notification settings of this device, and the request state of each switch beside
 * them. An action of either switch names the settings it changes, and the reducer passes them one
 * by one to followSetting together with the new value. Other actions get the same state object
 * back.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { followSetting, type Settings } from '@/core/store/followSetting';
import { keptAtLogout } from '@/core/store/keptAtLogout';
import { recordKey } from '@/core/store/newerInStore';
import { makeAsyncActionReducer } from '@/core/store/requestState';

type NotificationsSettings = {
  /** The device is registered for notifications. */
  notificationsSystemEnabled: boolean;
  /** It also shows them while the app is closed. */
  pushNotificationsEnabled: boolean;
};

/** The switch for the whole system moves both. */
export type SettingsChange = { names: readonly (keyof NotificationsSettings)[]; newState: boolean };

/**
 * The actions announce their changes with these keys and the reducer follows them by the same
 * ones, so both have to be built here.
 */
export const notificationsSettingKey = (name: keyof NotificationsSettings) =>
  recordKey('notificationsSetting', name);

const { TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED, TOGGLE_PUSH_NOTIFICATIONS_ENABLED } = actionTypes;

/**
 * Both switches are on until a stored or new choice says otherwise.
 */
const initialSettings: NotificationsSettings = {
  notificationsSystemEnabled: true,
  pushNotificationsEnabled: true,
};

/** The settings belong to the device, so a logout leaves them alone. */
const notificationsSettings = (
  state: Settings<NotificationsSettings> = initialSettings,
  action: Action,
): Settings<NotificationsSettings> => {
  if (
    action.type !== TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED &&
    action.type !== TOGGLE_PUSH_NOTIFICATIONS_ENABLED
  )
    return state;
  const { names, newState } = action.meta;
  // Each step works on the result of the one before. Turning the system off sets
  // notificationsSystemEnabled to false first and then pushNotificationsEnabled, each under its
  // own key.
  return names.reduce(
    (settings, name) => followSetting(settings, action, name, newState, notificationsSettingKey(name)),
    state,
  );
};

export const notificationsSettingsReducers = {
  notificationsSettings: keptAtLogout(notificationsSettings),
  toggleNotificationsSystemEnabledRequest: makeAsyncActionReducer(TOGGLE_NOTIFICATIONS_SYSTEM_ENABLED),
  togglePushNotificationsEnabledRequest: makeAsyncActionReducer(TOGGLE_PUSH_NOTIFICATIONS_ENABLED),
};

export type NotificationsSettingsState = StateOf<typeof notificationsSettingsReducers>;
