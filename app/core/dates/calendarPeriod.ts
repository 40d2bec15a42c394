import { defaultLanguage } from '../edition/appConfig';
import { type DateInput, localizedDate } from './dateLocale';

export type CalendarPeriod = 'today' | 'yesterday' | 'thisWeek' | 'thisMonth' | 'sameElse';

/** The nearest period around today that a date lies in; "sameElse" when there is none, or the year is another. */
export const getCalendarPeriod = (date: DateInput): CalendarPeriod => {
  // Weeks are the edition's, whatever language the user reads.
  const day = localizedDate(date, defaultLanguage);
  const today = localizedDate(undefined, defaultLanguage);
  if (!day.isSame(today, 'year')) return 'sameElse';
  if (day.isSame(today, 'day')) return 'today';
  if (day.isSame(today.subtract(1, 'day'), 'day')) return 'yesterday';
  if (day.isSame(today, 'week')) return 'thisWeek';
  return day.isSame(today, 'month') ? 'thisMonth' : 'sameElse';
};
