import dayjs, { type ConfigType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

import 'dayjs/locale/fr';

import { defaultLanguage } from '../edition/appConfig';

// This plugin provides the ordinal day, as in "5th".
dayjs.extend(advancedFormat);

/** Import dayjs from here, so that its plugins and locales are loaded. */
export { dayjs };

/** This is anything that dayjs can parse. Undefined means now. */
export type DateInput = ConfigType;

const isKnown = (locale: string) => Object.hasOwn(dayjs.Ls, locale);

/** Picks the first of the locale, the fallback and English that dayjs has month and weekday names for. */
export const chooseDateLocale = (locale: string, fallback = defaultLanguage) =>
  [locale, fallback].find(isKnown) ?? 'en';

/** Returns a dayjs date that formats in the given locale. */
export const localizedDate = (date: DateInput, locale: string) =>
  dayjs(date).locale(chooseDateLocale(locale));
