/*
 * Opens web pages through the `web-browser` route. Three of the functions pair a fixed page with
 * its title and hand both to `openWebBrowserScreen`. The title is translated before navigating, so
 * the route receives finished text in the caller's `locale`, not a key.
 */
import { aboutURL, newsURL } from '@/core/http/apiURLs';
import { settings } from '@/core/settings';
import { translatorFor } from '@/localisation/i18n';

import type { RouteParams } from '../routes';

type Navigation = { navigate(name: 'web-browser', params: RouteParams['web-browser']): void };

/** Opens one of our web pages in the in-app browser. */
export const openWebBrowserScreen = (navigation: Navigation, url: string, title: string) =>
  navigation.navigate('web-browser', { url, title });

export const openNewsScreen = (navigation: Navigation, locale: string) =>
  openWebBrowserScreen(navigation, newsURL, translatorFor(locale)('preferences_menu_news_text'));

export const openAboutScreen = (navigation: Navigation, locale: string) =>
  openWebBrowserScreen(navigation, aboutURL, translatorFor(locale)('preferences_menu_about_text'));

/**
 * The address is read from `settings` at each call, not when the module loads.
 */
export const openFanWallTermsAndConditionsScreen = (navigation: Navigation, locale: string) =>
  openWebBrowserScreen(
    navigation,
    settings.FAN_WALL_TERMS_AND_CONDITIONS_URL,
    translatorFor(locale)('terms_and_conditions_title'),
  );
