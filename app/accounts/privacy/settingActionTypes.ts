/*
 * Links each account setting to the action type that changes it, and declares the shape of those
 * actions. The setters look up their type by the name of the setting, and the reducer recognises a
 * change by searching the same map's values, so an entry here serves both sides.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';

import type { AccountSettings } from './AccountSettings';

type SettingName = keyof AccountSettings;

/**
 * The reducer takes the value from `meta`, so the server's answer can stay unknown. Name and value
 * are not tied to each other in this type; the generic key of `setterOf` does that.
 */
type SettingChange = Async<unknown, { name: SettingName; newState: AccountSettings[SettingName] }>;

/**
 * Declaration merging adds these types to the shared interface. A new setting needs a line here
 * and an entry in the map below, where `satisfies` reports a missing one.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    TOGGLE_CHECK_IN_ALERT_ENABLED: SettingChange;
    SET_ACCOUNT_EMAIL_PRIVACY: SettingChange;
    SET_ACCOUNT_AGE_PRIVACY: SettingChange;
    SET_ACCOUNT_COUNTRY_PRIVACY: SettingChange;
    SET_ACCOUNT_CITY_PRIVACY: SettingChange;
    SET_CONTENT_VISITS_PRIVACY: SettingChange;
    SET_CONTENT_FANWALL_PRIVACY: SettingChange;
    SET_CONTENT_PHOTOS_PRIVACY: SettingChange;
    SET_CONTENT_PAIRVO_PRIVACY: SettingChange;
    SET_BETTINGS_PRIVACY: SettingChange;
    SET_LOCATION_CHECKINS_PRIVACY: SettingChange;
    SET_CONTENT_FAVORITES_PRIVACY: SettingChange;
  }
}

/** Each setting is changed by an action type of its own. */
export const settingActionTypes = {
  enable_check_in_alert: actionTypes.TOGGLE_CHECK_IN_ALERT_ENABLED,
  account_display_email: actionTypes.SET_ACCOUNT_EMAIL_PRIVACY,
  account_display_age: actionTypes.SET_ACCOUNT_AGE_PRIVACY,
  account_display_country: actionTypes.SET_ACCOUNT_COUNTRY_PRIVACY,
  account_display_city: actionTypes.SET_ACCOUNT_CITY_PRIVACY,
  content_privacy_visits: actionTypes.SET_CONTENT_VISITS_PRIVACY,
  content_privacy_fanwall: actionTypes.SET_CONTENT_FANWALL_PRIVACY,
  content_privacy_photos: actionTypes.SET_CONTENT_PHOTOS_PRIVACY,
  content_privacy_pairvo: actionTypes.SET_CONTENT_PAIRVO_PRIVACY,
  betting_privacy_display: actionTypes.SET_BETTINGS_PRIVACY,
  checkins_privacy_display: actionTypes.SET_LOCATION_CHECKINS_PRIVACY,
  favorites_privacy_display: actionTypes.SET_CONTENT_FAVORITES_PRIVACY,
} satisfies Record<SettingName, string>;

/**
 * `satisfies` checks the map without widening its values to plain strings, so this union is as
 * narrow as the action types themselves.
 */
export type SettingActionType = (typeof settingActionTypes)[SettingName];
