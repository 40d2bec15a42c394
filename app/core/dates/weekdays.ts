import { mod } from '../numbers/mathUtils';

/** The index is that of `Date.getDay`. Opening schedules use the same names as keys. */
export const weekdays = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;

export type Weekday = (typeof weekdays)[number];

export const getTodayWeekDayNumber = () => new Date().getDay();

export const getYesterdayWeekDayNumber = () => mod(getTodayWeekDayNumber() - 1, 7);

export const getWeekdayNameFromWeekDayNumber = (number: number) => weekdays[number];
