import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { ApiClient } from '@/core/http/ApiClient';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { persistFirst } from '@/core/store/persistence/persistFirst';
import { getDeviceLocale } from '@/platform/deviceLocale';

import { i18n, isValidLocale } from './i18n';
import { getCurrentLocale, type LocaleState } from './localeSelectors';
import type { ServerTranslations } from './ServerTranslations';
import { TranslationsFetcher } from './TranslationsFetcher';
import { translationsStorage } from './translationsStorage';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SET_CURRENT_LOCALE: Plain<string>;
    FETCH_TRANSLATIONS_REQUEST: Async<ServerTranslations>;
  }
}

export const changeLocale = (locale: string) => ({ type: actionTypes.SET_CURRENT_LOCALE, payload: locale });

/** Applies the user's own choice, which the next launch must know as soon as the app shows it. */
export const chooseLocale = (locale: string) => persistFirst(changeLocale(locale));

const getSupportedDeviceLocale = () => {
  try {
    const locale = getDeviceLocale();
    return isValidLocale(locale) ? locale : undefined;
  } catch {
    // Some devices and privacy settings report no language, which must not stop the launch.
    return undefined;
  }
};

/** The device's language is used only on the first launch. After that the user's choice is kept. */
export const setCurrentLocaleFromDevice = (): Thunk<string, LocaleState> => (dispatch, getState) => {
  const current = getCurrentLocale(getState());
  if (current) return current;
  const locale = getSupportedDeviceLocale() ?? i18n.defaultLocale;
  dispatch(changeLocale(locale));
  return locale;
};

/** Without an app token, cached translations can still be loaded. */
export const fetchTranslations =
  (appToken?: { access_token: string } | null): Thunk<Promise<ActionResult<ServerTranslations>>> =>
  (dispatch) => {
    const api = new ApiClient();
    api.authorization = appToken?.access_token;
    const fetcher = new TranslationsFetcher(api, translationsStorage());
    return dispatch({ type: actionTypes.FETCH_TRANSLATIONS_REQUEST, promise: fetcher.fetch() });
  };
