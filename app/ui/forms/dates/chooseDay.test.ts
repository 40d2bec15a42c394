/*
 * Replays a series of presses through `chooseDay`, feeding each result into the next press, and
 * checks the days that remain chosen at the end.
 */
import { type CalendarType, chooseDay } from './chooseDay';

const inYear = (days: string) => days.split(' ').map((day) => `2026-${day}`);

// Several dates keep the order of pressing: the second press on 03-10 removes it, which leaves
// 03-14 before 03-12.
test.each<[CalendarType, string, string]>([
  ['single-date', '03-10 03-14 03-14', '03-14'],
  ['multi-date', '03-14 03-10 03-12 03-10', '03-14 03-12'],
  ['period', '03-10 03-12', '03-10 03-11 03-12'],
  ['period', '03-10 03-14 03-12', '03-12'],
  ['period', '03-10 03-10 03-08', '03-08'],
  // Summer time begins on 29 March and ends on 25 October.
  ['period', '03-28 04-01', '03-28 03-29 03-30 03-31 04-01'],
  ['period', '10-24 10-26', '10-24 10-25 10-26'],
])('in a %s calendar, pressing %s chooses %s', (type, presses, expected) => {
  const chosen = inYear(presses).reduce<string[]>((days, day) => chooseDay(type, days, day), []);
  expect(chosen).toEqual(inYear(expected));
});
