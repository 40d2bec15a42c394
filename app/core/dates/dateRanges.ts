import { translatorFor } from '@/localisation/i18n';

import { capitalize } from '../texts/textHelpers';
import { type DateInput, dayjs, localizedDate } from './dateLocale';
import { getHourStringIn12HourFormat } from './timesOfDay';

/** Returns one date per day, each at the local time of `from`. */
export const datesBetween = (from: DateInput, to: DateInput) => {
  const end = dayjs(to).valueOf();
  const dates = [];
  for (let date = dayjs(from); date.valueOf() <= end; date = date.add(1, 'day')) dates.push(date);
  return dates;
};

const startOfDay = (date: DateInput) => dayjs(date).startOf('day').valueOf();

/** Compares calendar days and includes both ends. */
export const isBetweenDates = (date: DateInput, from: DateInput, to: DateInput) =>
  startOfDay(date) >= startOfDay(from) && startOfDay(date) <= startOfDay(to);

export const getFormattedDateString = (value: DateInput) => dayjs(value).format('YYYY-MM-DD');

/** Formats as "5th June, from 18:00 to 22:00" or "from 5th Jun at 18:00 until 6th Jun at 02:00". */
export const formatDateRange = (start: DateInput, end: DateInput, locale: string) => {
  const t = translatorFor(locale);
  const [from, to] = [localizedDate(start, locale), localizedDate(end, locale)];
  if (from.isSame(to, 'day')) {
    const times = `${t('general_time_from')} ${from.format('HH:mm')} ${t('general_time_to')} ${to.format('HH:mm')}`;
    return `${from.format('Do MMMM')}, ${times}`;
  }
  const [first, last] = [from, to].map(
    (date) => `${date.format('Do MMM')} ${t('general_time_at')} ${date.format('HH:mm')}`,
  );
  return `${t('general_date_from')} ${first} ${t('general_date_to')} ${last}`;
};

/** Formats as "Fri 05 Jun at 18:00 - Sat 06 Jun at 02:00". */
export const formatDateRangeForCarousel = (start: DateInput, end: DateInput, locale: string) =>
  [start, end]
    .map((each) => {
      const date = localizedDate(each, locale);
      const day = `${capitalize(date.format('ddd'))} ${date.format('DD')} ${capitalize(date.format('MMM'))}`;
      return `${day} ${translatorFor(locale)('general_time_at')} ${date.format('HH:mm')}`;
    })
    .join(' - ');

/** Formats as "12/06 - 15/07", and adds the years when they differ. */
export const formatDateRangeForTournamentsList = (start: DateInput, end: DateInput, locale: string) => {
  const [from, to] = [localizedDate(start, locale), localizedDate(end, locale)];
  const format = from.isSame(to, 'year') ? 'DD/MM' : 'DD/MM/YYYY';
  return `${from.format(format)} - ${to.format(format)}`;
};

/** Formats as "(from 01/06/20 - till 05/06/20)". */
export const formatDateRangeForPhasesList = (start: DateInput, end: DateInput, locale: string) => {
  const t = translatorFor(locale);
  const [from, to] = [start, end].map((date) => localizedDate(date, locale).format('DD/MM/YY'));
  return `(${t('general_date_from')} ${from} - ${t('general_date_till')} ${to})`;
};

/** Formats as "5 Jun - 9PM". */
export const formatGameDate = (date: DateInput, locale: string) => {
  const start = localizedDate(date, locale);
  return `${start.format('D MMM')} - ${getHourStringIn12HourFormat(start.hour(), start.minute(), locale)}`;
};

/** Formats as "Jun 05 - Jun 08", or as a single day. Returns undefined without a start. */
export const getDateRange = (start: DateInput, end: DateInput, locale: string) => {
  if (!start) return undefined;
  const [from, to] = [localizedDate(start, locale), localizedDate(end, locale)];
  const format = translatorFor(locale)('general_date_format_day');
  const first = from.format(format);
  return from.isSame(to, 'day') ? first : `${first} - ${to.format(format)}`;
};

export const formatChatMessageDate = (date: DateInput, locale: string) =>
  localizedDate(date, locale).format('HH:mm');
