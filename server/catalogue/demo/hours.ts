/*
 * Turns a named weekly schedule into an item's hours section. One random shift is drawn per item,
 * each weekday's hours are computed from it, and per-day exceptions are applied last. Hours are
 * plain numbers that may exceed 24 until they are formatted.
 */
import type { Random } from '../../demo/Random';
import { type DayHours, section, templates, weekdays } from './attributes';

const SUNDAY = 0;
const MONDAY = 1;
const SATURDAY = 6;

/**
 * The remainder wraps hours after midnight: 25 becomes "01:00:00" and 29 becomes "05:00:00". A
 * closing time earlier than the opening time thus belongs to the next day.
 */
const at = (hour: number, minutes = 0) =>
  `${String(hour % 24).padStart(2, '0')}:${String(minutes).padStart(2, '0')}:00`;
const open = (from: number, to: number): DayHours[number] => [at(from), at(to)];

/** These are weekly schedules. `shift` varies the hours, so that neighbouring places differ. */
const weeks = {
  lunchAndDinner: (day: number, shift: number) =>
    day === SUNDAY ? [] : [open(12, 14), open(19, 22 + (shift % 2))],
  dinner: (day: number, shift: number) => (day === MONDAY ? [] : [open(18 + (shift % 2), 23)]),
  kitchen: (_: number, shift: number) => [open(11 + (shift % 2), 22 + (shift % 2))],
  allDay: (_: number, shift: number) => [open(7 + (shift % 3), 18 + (shift % 4))],
  morning: (day: number, shift: number) => (day === MONDAY ? [] : [open(6 + (shift % 2), 13), open(15, 19)]),
  // With a shift of 5 this opens at 17 + 2 = 19 and closes at 25 + 1 = 26, written as 02:00.
  late: (day: number, shift: number) => (day === SUNDAY ? [] : [open(17 + (shift % 3), 25 + (shift % 2))]),
  // Days 4 to 6 are Thursday to Saturday; 23 to 29 means 23:00 to 05:00.
  night: (day: number) => (day >= 4 ? [open(23, 29)] : []),
  shop: (day: number, shift: number) => (day === SUNDAY ? [] : [open(10, 19 + (shift % 2))]),
  // An even shift closes the museum on Monday, an odd one on Tuesday.
  museum: (day: number, shift: number) => (day === 1 + (shift % 2) ? [] : [open(10, 18)]),
  evening: (day: number) => (day === MONDAY ? [] : [open(day === SATURDAY || day === SUNDAY ? 14 : 18, 23)]),
  // Equal opening and closing times, both 00:00:00, stand for the whole day. The next schedule
  // expresses the same day as two ranges that meet at noon.
  always: () => [open(0, 0)],
  alwaysInHalves: () => [open(0, 12), open(12, 0)],
  daylight: (_: number, shift: number) => [open(6 + (shift % 2), 21)],
} satisfies Record<string, (day: number, shift: number) => DayHours>;

/**
 * `satisfies` checks the schedules without widening their keys, so this is a union of the exact
 * names and a misspelt one does not compile.
 */
export type HoursName = keyof typeof weeks;

/**
 * When `closedOn` is absent it equals no weekday, so nothing extra is closed.
 */
type Exceptions = { closedOn?: number; openOn: ReadonlySet<number> };

/** `closedOn` closes one weekday, whatever the schedule says, and `openOn` opens others. */
export const hoursSection = (
  itemID: number,
  name: HoursName,
  random: Random,
  { closedOn, openOn }: Exceptions,
) => {
  // Drawn once, outside `hoursOn`, so that all seven days share the same variation.
  const shift = random.integer(0, 5);
  const hoursOn = (day: number): DayHours => {
    const hours = weeks[name](day, shift);
    // `openOn` is tested first, so a day that is in both exceptions stays open.
    if (!openOn.has(day)) return day === closedOn ? [] : hours;
    // If the schedule is closed on a day that must be open, Saturday's hours stand in, because
    // every schedule above is open on Saturday. A shop opened on Sunday with shift 0 gets 10:00 to
    // 19:00.
    return hours.length > 0 ? hours : weeks[name](SATURDAY, shift);
  };
  // The position in `weekdays` serves as the day number, so that list must begin with Sunday to
  // agree with the constants above.
  return section(
    itemID,
    templates.hours,
    weekdays.map((weekday, day) => weekday.value(hoursOn(day))),
  );
};
