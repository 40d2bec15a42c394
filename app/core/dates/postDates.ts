/*
 * Formats a post's date and time separately. The translations supply the date's pattern, so its
 * order can vary by language.
 */
import { translatorFor } from '@/localisation/i18n';

import { type DateInput, localizedDate } from './dateLocale';

/** Formats as "Jun 5, 2020", and in French as "5 juin 2020". */
export const formatPostDateTime = (date: DateInput, locale: string) =>
  localizedDate(date, locale).format(translatorFor(locale)('general_date_format_day_and_year'));

export const formatPostTime = (date: DateInput, locale: string) =>
  localizedDate(date, locale).format('HH:mm');
