/*
 * Turns a date into a heading: a translated word for today or yesterday, otherwise the localized
 * day and month, with the year added only when it isn't the current one.
 */
import { getCalendarPeriod } from '@/core/dates/calendarPeriod';
import { dayjs, localizedDate } from '@/core/dates/dateLocale';
import type { Translate } from '@/localisation/Translate';

export const dayTitle = (date: Date, t: Translate, locale: string) => {
  const period = getCalendarPeriod(date);
  if (period === 'today' || period === 'yesterday') return t(`general_text_${period}`);
  return localizedDate(date, locale).format(dayjs().isSame(date, 'year') ? 'Do MMMM' : 'Do MMMM YYYY');
};
