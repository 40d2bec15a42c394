/*
 * Checks the texts and day lists that the range helpers produce, with the clock fixed at 18:00 on
 * 5 June 2020. The expected texts depend on the real translations as well as on dayjs.
 */
import {
  datesBetween,
  formatDateRange,
  formatDateRangeForCarousel,
  formatDateRangeForPhasesList,
  formatDateRangeForTournamentsList,
  formatGameDate,
  getDateRange,
  isBetweenDates,
} from './dateRanges';

/**
 * Months count from 0, so 5 is June.
 */
const evening = new Date(2020, 5, 5, 18);
const late = new Date(2020, 5, 5, 23, 59);
const night = new Date(2020, 5, 6, 2);
const nextYear = new Date(2021, 0, 2, 21, 30);

// An undefined date means now, which is why the range from `night` to undefined ends on "Jun 05".
beforeEach(() => jest.useFakeTimers({ now: evening }));

// No German date names are loaded, so the `de` row expects the French ones of the default
// language.
test.each([
  [formatDateRange, evening, late, 'en', '5th June, from 18:00 to 23:59'],
  [formatDateRange, evening, late, 'fr', '5 juin, de 18:00 à 23:59'],
  [formatDateRange, evening, night, 'en', 'from 5th Jun at 18:00 until 6th Jun at 02:00'],
  [formatDateRangeForCarousel, evening, night, 'en', 'Fri 05 Jun at 18:00 - Sat 06 Jun at 02:00'],
  [formatDateRangeForCarousel, evening, late, 'fr', 'Ven. 05 Juin à 18:00 - Ven. 05 Juin à 23:59'],
  [formatDateRangeForTournamentsList, evening, night, 'en', '05/06 - 06/06'],
  [formatDateRangeForTournamentsList, evening, nextYear, 'en', '05/06/2020 - 02/01/2021'],
  [formatDateRangeForPhasesList, evening, nextYear, 'en', '(from 05/06/20 - till 02/01/21)'],
  [getDateRange, evening, late, 'en', 'Jun 05'],
  [getDateRange, evening, night, 'de', '05 juin - 06 juin'],
  [getDateRange, night, undefined, 'en', 'Jun 06 - Jun 05'],
  [getDateRange, undefined, night, 'en', undefined],
])('%p of %p and %p in %s', (format, start, end, locale, text) => {
  expect(format(start as Date, end as Date, locale)).toBe(text);
});

test("formats a game's time by the conventions of the locale", () => {
  expect(formatGameDate(nextYear, 'en')).toBe('2 Jan - 9:30PM');
  // English drops the minutes of a full hour, but French keeps them.
  expect(formatGameDate(evening, 'en')).toBe('5 Jun - 6PM');
  expect(formatGameDate(evening, 'fr')).toBe('5 juin - 18h00');
});

test('lists the days of a range at the same local time across a daylight saving change', () => {
  // Where clocks go forward on 28 March 2021, adding 24 hours instead of a calendar day would give
  // 11:00 on the 28th and then miss the 29th.
  const days = datesBetween(new Date(2021, 2, 27, 10), new Date(2021, 2, 29, 10));
  expect(days.map((day) => day.format('DD HH:mm'))).toEqual(['27 10:00', '28 10:00', '29 10:00']);
  expect(datesBetween(night, evening)).toEqual([]);
  // An unparsable end has the value NaN, and no date is at most NaN, so the loop doesn't start.
  expect(datesBetween(evening, 'soon')).toEqual([]);
});

test('compares calendar days and ignores the time', () => {
  expect(isBetweenDates(late, late, evening)).toBe(true);
  expect(isBetweenDates(night, evening, late)).toBe(false);
  // A null bound is an invalid date, so its comparison is false too.
  expect(isBetweenDates(evening, null, late)).toBe(false);
});
