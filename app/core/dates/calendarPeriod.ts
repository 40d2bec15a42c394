import { defaultLanguage } from '../edition/appConfig';
import { type DateInput, localizedDate } from './dateLocale';

export type CalendarPeriod = 'today' | 'yesterday' | 'thisWeek' | 'thisMonth' | 'sameElse';

/** Returns the narrowest period around today that contains the date. A date in another year is always "sameElse". */
export const getCalendarPeriod = (date: DateInput): CalendarPeriod => {
  // The edition's language decides on which day a week starts, not the user's.
  const day = localizedDate(date, defaultLanguage);
  const today = localizedDate(undefined, defaultLanguage);
  if (!day.isSame(today, 'year')) return 'sameElse';
  if (day.isSame(today, 'day')) return 'today';
  if (day.isSame(today.subtract(1, 'day'), 'day')) return 'yesterday';
  if (day.isSame(today, 'week')) return 'thisWeek';
  return day.isSame(today, 'month') ? 'thisMonth' : 'sameElse';
};
