import { translatorFor } from '@/localisation/i18n';

import { type DateInput, dayjs, localizedDate } from './dateLocale';

/** Hours run from 0 to 23. */
export type TimeOfDay = { hours: number; minutes: number; seconds: number };

export const getTotalElapsedSecondsForTime = (hours: number, minutes: number, seconds: number) =>
  3600 * hours + 60 * minutes + seconds;

const secondsOf = ({ hours, minutes, seconds }: TimeOfDay) =>
  getTotalElapsedSecondsForTime(hours, minutes, seconds);

export const getDateInSpecificHours = (date: DateInput, { hours, minutes, seconds }: TimeOfDay) => {
  const day = dayjs(date).toDate();
  day.setHours(hours, minutes, seconds, 0);
  return day;
};

/** Keeps the local time, even across a daylight saving change. */
export const getNextDate = (date: DateInput) => dayjs(date).add(1, 'day').toDate();

/** Returns the closing time of a place that opens on the given date. It may fall on the next day. */
export const getClosingDateFor = (closing: TimeOfDay, opening: TimeOfDay, date: DateInput) =>
  getDateInSpecificHours(secondsOf(opening) < secondsOf(closing) ? date : getNextDate(date), closing);

export const closesAtNextDay = (opening: TimeOfDay, closing: TimeOfDay) => opening.hours > closing.hours;

/** Formats as "9:30PM" in English and as "21h30" in French. */
export const getHourStringIn12HourFormat = (hours: number, minutes: number, locale: string) => {
  const t = translatorFor(locale);
  // The date is fixed because a daylight saving change may skip this time today.
  const time = new Date(2000, 0, 1, hours, minutes);
  return localizedDate(time, locale).format(
    minutes > 0
      ? t('general_date_format_daytime_with_minutes')
      : t('general_date_format_daytime_without_minutes'),
  );
};
