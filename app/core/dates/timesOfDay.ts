import { translatorFor } from '@/localisation/i18n';

import { type DateInput, dayjs, localizedDate } from './dateLocale';

/** On the 24-hour clock. */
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

/** The same clock time one day later, also when the clocks change. */
export const getNextDate = (date: DateInput) => dayjs(date).add(1, 'day').toDate();

/** When a place closes that opens on the day of the date. */
export const getClosingDateFor = (closing: TimeOfDay, opening: TimeOfDay, date: DateInput) =>
  getDateInSpecificHours(secondsOf(opening) < secondsOf(closing) ? date : getNextDate(date), closing);

export const closesAtNextDay = (opening: TimeOfDay, closing: TimeOfDay) => opening.hours > closing.hours;

/** "9:30PM" in English, "21h30" in French. */
export const getHourStringIn12HourFormat = (hours: number, minutes: number, locale: string) => {
  const t = translatorFor(locale);
  // Today may lack this time: the clocks change.
  const time = new Date(2000, 0, 1, hours, minutes);
  return localizedDate(time, locale).format(
    minutes > 0
      ? t('general_date_format_daytime_with_minutes')
      : t('general_date_format_daytime_without_minutes'),
  );
};
