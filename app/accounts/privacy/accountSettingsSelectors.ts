/*
 * Reads single account settings out of the store through one getter factory, typed by the
 * setting's name. `hasServerSettings` tells whether those values come from a fetch or may still be
 * defaults, so check it before presenting a value as the user's own.
 */
import type { AccountSettings } from './AccountSettings';
import type { AccountSettingsState } from './accountSettingsReducer';

type State = Pick<AccountSettingsState, 'accountSettings'>;

/**
 * The flag is absent until a fetch succeeds, and the comparison turns that into false.
 */
export const hasServerSettings = (state: State) => state.accountSettings.isFetched === true;

/** The result is undefined when the server has left the setting out. */
const getterOf =
  <Key extends keyof AccountSettings>(key: Key) =>
  (state: State): AccountSettings[Key] | undefined =>
    state.accountSettings[key];

export const getCheckInAlertIsEnabled = getterOf('enable_check_in_alert');
/**
 * The four display getters return booleans, unlike the privacy getters below, so a caller that
 * handles both must convert.
 */
export const getDisplayAccountEmail = getterOf('account_display_email');
export const getDisplayAccountAge = getterOf('account_display_age');
export const getDisplayAccountCountry = getterOf('account_display_country');
export const getDisplayAccountCity = getterOf('account_display_city');
export const getVisitsContentPrivacy = getterOf('content_privacy_visits');
export const getFanwallContentPrivacy = getterOf('content_privacy_fanwall');
export const getPhotosContentPrivacy = getterOf('content_privacy_photos');
export const getPairvoContentPrivacy = getterOf('content_privacy_pairvo');
export const getFavoritesContentPrivacy = getterOf('favorites_privacy_display');
export const getBettingsPrivacy = getterOf('betting_privacy_display');
export const getCheckinsPrivacy = getterOf('checkins_privacy_display');
