import dayjs, { type ConfigType } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

import 'dayjs/locale/fr';

import { defaultLanguage } from '../edition/appConfig';

// For the ordinal day, "5th".
dayjs.extend(advancedFormat);

/** The date library with all that the app needs of it. Import it from here. */
export { dayjs };

/** An instant, or what one can be read from. Nothing at all stands for now. */
export type DateInput = ConfigType;

const isKnown = (locale: string) => Object.hasOwn(dayjs.Ls, locale);

/** The first of the locale, the fallback and English whose month and weekday names we have. */
export const chooseDateLocale = (locale: string, fallback = defaultLanguage) =>
  [locale, fallback].find(isKnown) ?? 'en';

/** A date that will be written in the words of a locale. */
export const localizedDate = (date: DateInput, locale: string) =>
  dayjs(date).locale(chooseDateLocale(locale));
