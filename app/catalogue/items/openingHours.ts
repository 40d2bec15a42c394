import { closesAtNextDay, getClosingDateFor, getDateInSpecificHours } from '@/core/dates/timesOfDay';
import { getWeekdayNameFromWeekDayNumber } from '@/core/dates/weekdays';
import { mod } from '@/core/numbers/mathUtils';

import type { OpeningRange, OpeningSchedule } from './openingSchedule';

const midnight = { hours: 0, minutes: 0, seconds: 0 };

const rangesOfDay = (schedule: OpeningSchedule, dayNumber: number) => {
  const day = getWeekdayNameFromWeekDayNumber(mod(dayNumber, 7));
  return day && schedule[day];
};

/** A range that closes at exactly midnight doesn't extend into the next day. */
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

/** Adjacent ranges are merged, because some places give a whole day as two halves. */
const closingAfter = (current: OpeningRange, ranges: readonly OpeningRange[], day: Date) =>
  ranges
    .slice(ranges.indexOf(current) + 1)
    .reduce((last, next) => (+opensAt(next, day) === +closesAt(last, day) ? next : last), current).closing;

/** Evaluates a schedule at a moment, in the device's time zone. */
export const openingHoursAt = (schedule: OpeningSchedule, now: Date) => {
  const today = rangesWithLastNight(schedule, now.getDay());
  const current = today?.find((range) => opensAt(range, now) <= now && now <= closesAt(range, now));
  return {
    /** It is empty for a closed day and undefined for an unknown one. */
    today,
    current,
    /** This is the end of the current range. */
    closing: today && current && closingAfter(current, today, now),
    next: today?.find((range) => opensAt(range, now) > now),
  };
};
