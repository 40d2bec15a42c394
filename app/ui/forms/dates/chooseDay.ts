import { datesBetween, getFormattedDateString } from '@/core/dates/dateRanges';

export const CALENDAR_TYPE_SINGLE_DATE = 'single-date';
export const CALENDAR_TYPE_MULTI_DATE = 'multi-date';
export const CALENDAR_TYPE_PERIOD = 'period';

export type CalendarType =
  typeof CALENDAR_TYPE_SINGLE_DATE | typeof CALENDAR_TYPE_MULTI_DATE | typeof CALENDAR_TYPE_PERIOD;

/** Returns the chosen days after a press on `day`. Days are "YYYY-MM-DD" texts, which sort in date order. */
export const chooseDay = (type: CalendarType, chosen: readonly string[], day: string): string[] => {
  if (type === CALENDAR_TYPE_MULTI_DATE) {
    return chosen.includes(day) ? chosen.filter((other) => other !== day) : [...chosen, day];
  }
  const [start, ...rest] = chosen;
  const endsPeriod = type === CALENDAR_TYPE_PERIOD && start !== undefined && rest.length === 0 && day > start;
  // Noon exists on every day, while daylight saving skips midnight in some time zones.
  return endsPeriod ? datesBetween(`${start}T12:00`, `${day}T12:00`).map(getFormattedDateString) : [day];
};
