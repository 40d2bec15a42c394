/*
 * Pins the clock to 9:00 on a chosen day and checks ages, weekdays and periods at their
 * boundaries.
 */
import { isLegal } from './age';
import { getCalendarPeriod } from './calendarPeriod';
import { getYesterdayWeekDayNumber } from './weekdays';

/**
 * Takes the month from 1 to 12, unlike `Date`.
 */
const setToday = ([year, month, day]: readonly number[]) =>
  jest.useFakeTimers({ now: new Date(year ?? 0, (month ?? 1) - 1, day, 9) });

test('reaches the legal age on the birthday', () => {
  setToday([2021, 5, 12]);
  expect(isLegal(new Date(2003, 4, 13))).toBe(false);
  expect(isLegal(new Date(2003, 4, 12))).toBe(true);
});

test('treats Saturday as the day before Sunday', () => {
  setToday([2021, 5, 9]);
  // Sunday is 0, so subtracting 1 without wrapping round would give -1.
  expect(getYesterdayWeekDayNumber()).toBe(6);
});

// Weeks must start on Monday here: seen from Wednesday 12 May, Sunday the 16th is in the same week
// and Sunday the 9th isn't.
test.each([
  [[2021, 5, 12], [2021, 5, 12], 'today'],
  [[2021, 5, 12], [2021, 5, 11], 'yesterday'],
  [[2021, 5, 12], [2021, 5, 16], 'thisWeek'],
  [[2021, 5, 12], [2021, 5, 9], 'thisMonth'],
  [[2021, 5, 3], [2021, 4, 30], 'sameElse'],
  [[2021, 1, 1], [2020, 12, 31], 'sameElse'],
  // Both days fall in week 52, but of different years.
  [[2022, 12, 28], [2022, 1, 1], 'sameElse'],
] as const)('seen from %p, %p is %s', (today, [year, month, day], period) => {
  setToday(today);
  expect(getCalendarPeriod(new Date(year, month - 1, day, 23))).toBe(period);
});
