/*
 * Makes the privacy menus, which differ only in title and entries, from one factory.
 * `PrivacySettings` is the top level: it leads to the account, content and location menus, and for
 * bets straight to the selection screen. The entries of the lower menus all open
 * `privacySelection`, and their `setting` parameter decides which choice that screen shows.
 */
import { View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import type { TextKey } from '@/localisation/Translate';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { useBaseScreen } from '@/screen/useBaseScreen';

import {
  createMenuEntry,
  type SettingsMenuEntry,
  SettingsMenuList,
} from '../../preferences/components/SettingsMenuList';

/**
 * Call this once per screen at module level, as below. A call during rendering would create a new
 * component type each time, and React would then remount the screen.
 */
const createMenuScreen = (titleKey: TextKey, entries: readonly SettingsMenuEntry[]) => {
  const PrivacyMenu = () => {
    useBaseScreen();
    return (
      <View style={containerStyles}>
        <SettingsMenuList entries={entries} />
      </View>
    );
  };
  // The key is kept and translated when the options are worked out, because no translation
  // function is at hand when the module loads.
  PrivacyMenu.navigationOptions = createLocalizedNavigationOptions((_, t) => ({ title: t(titleKey) }));
  return PrivacyMenu;
};

/**
 * The title key is the same one that labels this menu's entry in the preferences.
 */
export const PrivacySettings = createMenuScreen('preferences_menu_privacy_settings_text', [
  createMenuEntry('privacy_settings_menu_account_privacy_text', 'accountPrivacy'),
  createMenuEntry('privacy_settings_menu_content_privacy_text', 'contentPrivacy'),
  createMenuEntry('privacy_settings_menu_bettings_privacy_text', 'privacySelection', { setting: 'bets' }),
  createMenuEntry('privacy_settings_menu_location_privacy_text', 'locationPrivacy'),
]);

/**
 * The photos entry sits among the account entries, although its setting belongs to the
 * `content_privacy_` group.
 */
export const AccountPrivacy = createMenuScreen('privacy_settings_menu_account_privacy_text', [
  createMenuEntry('account_privacy_menu_email_text', 'privacySelection', { setting: 'email' }),
  createMenuEntry('account_privacy_menu_age_text', 'privacySelection', { setting: 'age' }),
  createMenuEntry('account_privacy_menu_country_text', 'privacySelection', { setting: 'country' }),
  createMenuEntry('account_privacy_menu_city_text', 'privacySelection', { setting: 'city' }),
  createMenuEntry('account_privacy_menu_photos_text', 'privacySelection', { setting: 'photos' }),
]);

/**
 * Each `setting` must be a key of `privacyChoices`, since the selection screen reads its title,
 * options and setter from there.
 */
export const ContentPrivacy = createMenuScreen('privacy_settings_menu_content_privacy_text', [
  createMenuEntry('content_privacy_menu_visits_text', 'privacySelection', { setting: 'visits' }),
  createMenuEntry('content_privacy_menu_fanwall_text', 'privacySelection', { setting: 'fanwall' }),
  createMenuEntry('content_privacy_menu_pairvo_text', 'privacySelection', { setting: 'pairvo' }),
  createMenuEntry('content_privacy_menu_favorites_text', 'privacySelection', { setting: 'favorites' }),
]);

/**
 * This menu has a single entry, which leads to the setting `checkins_privacy_display`.
 */
export const LocationPrivacy = createMenuScreen('privacy_settings_menu_location_privacy_text', [
  createMenuEntry('location_privacy_menu_checked_in_status_text', 'privacySelection', {
    setting: 'checkIns',
  }),
]);
