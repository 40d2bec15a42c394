import { type DateInput, localizedDate } from './dateLocale';

/** Formats as "Jun 5, 2020". */
export const formatPostDateTime = (date: DateInput, locale: string) =>
  localizedDate(date, locale).format('MMM D[,] YYYY');

export const formatPostTime = (date: DateInput, locale: string) =>
  localizedDate(date, locale).format('HH:mm');
