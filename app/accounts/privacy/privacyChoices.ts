/*
 * Describes, for each privacy setting, what a selection screen needs: a title, a selector for the
 * current value, the name of a setter and the options to offer. `PrivacySelection` finds an entry
 * by the `setting` parameter of its route and needs no code of its own for a single setting. The
 * setters are imported as types only, so this table does not load the actions at run time.
 */
import type { TextKey } from '@/localisation/Translate';

import { PRIVACY_SETTING_VALUE, type PrivacySetting } from './AccountSettings';
import type * as setters from './accountSettingsActions';
import type { AccountSettingsState } from './accountSettingsReducer';
import * as getters from './accountSettingsSelectors';

type PrivacyChoice = {
  screenTitleKey: TextKey;
  /**
   * The value is a boolean for email, age, country and city, a string for the others, and
   * undefined if the server left the setting out.
   */
  get: (state: AccountSettingsState) => PrivacySetting | boolean | undefined;
  /**
   * A name, not a function: the screen looks it up among its action creators. The `set` pattern
   * excludes `fetchAccountSettings` and `toggleCheckInAlertEnabled`, which do not take a privacy
   * value.
   */
  setter: Extract<keyof typeof setters, `set${string}`>;
  /**
   * The screen lists the options in this order.
   */
  options: readonly PrivacySetting[];
};

const { PUBLIC, PRIVATE, ONLY_MATCH_USER } = PRIVACY_SETTING_VALUE;

/**
 * Without a fourth argument a choice offers public and private. `pairvo` passes its own list,
 * which leaves out public.
 */
const choice = (
  screenTitleKey: TextKey,
  get: PrivacyChoice['get'],
  setter: PrivacyChoice['setter'],
  options: PrivacyChoice['options'] = [PUBLIC, PRIVATE],
): PrivacyChoice => ({ screenTitleKey, get, setter, options });

const withMatches = [PUBLIC, PRIVATE, ONLY_MATCH_USER];

/** What the selection screen offers for each privacy setting. */
export const privacyChoices = {
  email: choice(
    'account_privacy_email_screen_title',
    getters.getDisplayAccountEmail,
    'setAccountEmailPrivacy',
  ),
  age: choice('account_privacy_age_screen_title', getters.getDisplayAccountAge, 'setAccountAgePrivacy'),
  country: choice(
    'account_privacy_country_screen_title',
    getters.getDisplayAccountCountry,
    'setAccountCountryPrivacy',
  ),
  city: choice('account_privacy_city_screen_title', getters.getDisplayAccountCity, 'setAccountCityPrivacy'),
  photos: choice(
    'account_privacy_photos_screen_title',
    getters.getPhotosContentPrivacy,
    'setContentPhotosPrivacy',
  ),
  visits: choice(
    'content_privacy_visits_screen_title',
    getters.getVisitsContentPrivacy,
    'setContentVisitsPrivacy',
  ),
  fanwall: choice(
    'content_privacy_fanwall_screen_title',
    getters.getFanwallContentPrivacy,
    'setContentFanwallPrivacy',
  ),
  pairvo: choice(
    'content_privacy_pairvo_screen_title',
    getters.getPairvoContentPrivacy,
    'setContentPairvoPrivacy',
    [ONLY_MATCH_USER, PRIVATE],
  ),
  favorites: choice(
    'content_privacy_favorites_screen_title',
    getters.getFavoritesContentPrivacy,
    'setContentFavoritePrivacy',
    withMatches,
  ),
  bets: choice(
    'privacy_settings_menu_bettings_privacy_text',
    getters.getBettingsPrivacy,
    'setBettingsPrivacy',
  ),
  checkIns: choice(
    'location_privacy_checked_in_status_screen_title',
    getters.getCheckinsPrivacy,
    'setCheckinsPrivacy',
    withMatches,
  ),
};

/**
 * These keys are also the values allowed for the route's `setting` parameter, so renaming one
 * affects the menus that open the screen.
 */
export type PrivacyChoiceName = keyof typeof privacyChoices;
