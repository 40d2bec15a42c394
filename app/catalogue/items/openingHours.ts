import { closesAtNextDay, getClosingDateFor, getDateInSpecificHours } from '@/core/dates/timesOfDay';
import { getWeekdayNameFromWeekDayNumber } from '@/core/dates/weekdays';
import { mod } from '@/core/numbers/mathUtils';

import type { OpeningRange, OpeningSchedule } from './openingSchedule';

const midnight = { hours: 0, minutes: 0, seconds: 0 };

const rangesOfDay = (schedule: OpeningSchedule, dayNumber: number) => {
  const day = getWeekdayNameFromWeekDayNumber(mod(dayNumber, 7));
  return day && schedule[day];
};

/** What closes at midnight sharp leaves nothing for the next day. */
const lastsIntoNextDay = ({ opening, closing }: OpeningRange) =>
  closesAtNextDay(opening, closing) && closing.hours + closing.minutes + closing.seconds > 0;

const rangesWithLastNight = (schedule: OpeningSchedule, dayNumber: number) => {
  const today = rangesOfDay(schedule, dayNumber);
  const lastNight = rangesOfDay(schedule, dayNumber - 1)?.filter(lastsIntoNextDay) ?? [];
  if (lastNight.length === 0) return today;
  return [...lastNight.map(({ closing }) => ({ opening: midnight, closing })), ...(today ?? [])];
};

const opensAt = ({ opening }: OpeningRange, day: Date) => getDateInSpecificHours(day, opening);
const closesAt = ({ opening, closing }: OpeningRange, day: Date) => getClosingDateFor(closing, opening, day);

/** Ranges that touch are one for a visitor: some places give a whole day as two halves. */
const closingAfter = (current: OpeningRange, ranges: readonly OpeningRange[], day: Date) =>
  ranges
    .slice(ranges.indexOf(current) + 1)
    .reduce((last, next) => (+opensAt(next, day) === +closesAt(last, day) ? next : last), current).closing;

/** What a schedule says about a moment, by the clock of the device. */
export const openingHoursAt = (schedule: OpeningSchedule, now: Date) => {
  const today = rangesWithLastNight(schedule, now.getDay());
  const current = today?.find((range) => opensAt(range, now) <= now && now <= closesAt(range, now));
  return {
    /** Empty when the day is a closed one, nothing when it isn't known. */
    today,
    current,
    /** When visitors have to leave. */
    closing: today && current && closingAfter(current, today, now),
    next: today?.find((range) => opensAt(range, now) > now),
  };
};
