/*
 * Builds the sections of a menu as cells for a sectioned list. Entries start as a label key with a
 * press handler; some handlers are wrapped so that a press first goes through the login
 * requirement or the internet check. One last pass translates the labels and turns the entries
 * into cells. The current user decides whether the professional section appears, and the fan-wall
 * count becomes a badge.
 */
import { cappedCount } from '@/core/numbers/mathUtils';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { getNumberOfFanwallUpdates } from '@/notifications/wallUpdates/numberOfFanwallUpdates';
import { NavigationService } from '@/screen/navigation/NavigationService';
import { openAboutScreen, openNewsScreen } from '@/screen/navigation/openWebBrowserScreen';
import { useRequireLogin } from '@/screen/navigation/useRequireLogin';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import type { CellDataPropType } from '@/ui/cells/CellDataPropType';
import type { CellSection } from '@/ui/cells/SwipeableSectionList';
import { Badge } from '@/ui/icons/Badge';

import { createMenuEntry, type SettingsMenuEntry } from './components/SettingsMenuList';

type Entry = SettingsMenuEntry & { badge?: number };

export const usePreferencesMenu = (): CellSection[] => {
  const { t, locale } = useTranslation();
  const { callActionCheckingInternet } = useInternetCheck();
  const requireLogin = useRequireLogin();
  const isProUser = useSelector(getCurrentUser)?.isProUser;
  const wallUpdates = useSelector(getNumberOfFanwallUpdates);

  // The entry's own handler is passed on to `requireLogin` instead of being called here. Label and
  // badge are copied, and the entry passed in stays unchanged.
  const withLogin = (entry: Entry): Entry => ({
    ...entry,
    open: () => requireLogin('preferences_unauthenticated_popup_message', entry.open),
  });
  // Both web pages share this helper, so an opener must accept the same arguments as
  // `openAboutScreen`.
  const webPage = (labelKey: TextKey, open: typeof openAboutScreen): Entry => ({
    labelKey,
    open: callActionCheckingInternet(() => open(NavigationService, locale)),
  });

  const personal = [
    withLogin(createMenuEntry('preferences_menu_my_account_text', 'myAccount')),
    createMenuEntry('preferences_menu_notifications_settings_text', 'notificationSettings'),
    createMenuEntry('preferences_menu_language_settings_text', 'language'),
    withLogin(createMenuEntry('preferences_menu_privacy_settings_text', 'privacySettings')),
    withLogin({
      ...createMenuEntry('preferences_menu_fanwall_updates_text', 'currentUserProfile', { tab: 'fan-wall' }),
      badge: wallUpdates,
    }),
  ];
  const professional = [
    createMenuEntry('preferences_menu_my_places', 'myPlaces'),
    createMenuEntry('preferences_menu_my_events', 'myEvents'),
  ];
  const general = [
    webPage('preferences_menu_about_text', openAboutScreen),
    webPage('preferences_menu_news_text', openNewsScreen),
    createMenuEntry('preferences_menu_terms_and_conditions_text', 'termsAndConditions'),
  ];

  // An entry without a badge counts as 0, and 0 gives no icon, so the badge appears from 1
  // upwards. The label key doubles as the cell's id, so two entries with the same label would
  // share an id.
  const toCell = ({ labelKey, open, badge = 0 }: Entry): CellDataPropType => ({
    id: labelKey,
    title: t(labelKey),
    trailingIcon: 'arrow-right-simple',
    notificationIcon: badge > 0 ? <Badge text={String(cappedCount(badge))} /> : null,
    onPress: open,
  });

  // With no current user `isProUser` is undefined, which gives the two-section menu.
  const sections = isProUser ? [personal, professional, general] : [personal, general];
  return sections.map((entries) => ({ data: entries.map(toCell) }));
};
