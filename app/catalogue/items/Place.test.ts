/*
 * Checks the opening text of a place against a fake clock, with schedules written in a short
 * notation. ranges and time parse that notation, and textAt sets the clock, builds a new place and
 * returns its text. The cases concentrate on hours that pass midnight, because those also affect
 * the next day, and on days whose hours are unknown.
 */
import { placeRecord } from './itemFixtures';
import type { OpeningSchedule } from './openingSchedule';
import { Place } from './Place';

const time = (text: string) => {
  // Parts that are left out count as zero, so "10" means 10:00:00 and "18:30" means 18:30:00.
  const [hours = 0, minutes = 0, seconds = 0] = text.split(':').map(Number);
  return { hours, minutes, seconds };
};

/** Parses hours written as "22:00-02:00, 10-12". */
const ranges = (text: string) =>
  text.split(', ').map((range) => {
    const [opening = '', closing = ''] = range.split('-');
    return { opening: time(opening), closing: time(closing) };
  });

const placeWith = (opening_schedule?: OpeningSchedule) =>
  Place.fromJSON(placeRecord({ opening_schedule }), [], 'en');

const textAt = (now: string, schedule?: OpeningSchedule) => {
  // A time without a zone is read as local time, and one that ends in Z as UTC.
  jest.setSystemTime(new Date(now));
  return placeWith(schedule)?.getDatesTextVerbose('en');
};

beforeEach(() => jest.useFakeTimers());

// The 2nd is a Monday and the 3rd a Tuesday.
const monday = '2026-03-02T';
const tuesday = '2026-03-03T';

// The closing time is inclusive to the second: 18:30 is still open, but 18:00:01 is past 18:00.
// Equal times mean a full day. Ranges that meet are joined up to midnight, so 00-12 and 12-00
// close at 12AM, but 18-02 isn't joined with 02-04. At 01:00 on Monday, 22-02 hasn't started yet,
// as it belongs to the coming night.
test.each([
  ['10-18', '09:00', 'closed, will open at 10AM'],
  ['10-18:30', '18:30', 'open, will close at 6:30PM'],
  ['10-18', '18:00:01', 'closed'],
  ['08-12, 14-19', '13:00', 'closed, will open at 2PM'],
  ['22-02', '23:00', 'open, will close at 2AM'],
  ['22-02', '01:00', 'closed, will open at 10PM'],
  ['09-09', '23:59', 'open, will close at 9AM'],
  ['00-00', '12:00', 'open, will close at 12AM'],
  ['00-12, 12-00', '08:00', 'open, will close at 12AM'],
  ['18-02, 02-04', '19:00', 'open, will close at 2AM'],
])('with the hours %s it says at %s: %s', (hours, now, text) => {
  expect(textAt(monday + now, { monday: ranges(hours) })).toBe(text);
});

// Hours left over from Monday night make an otherwise unknown Tuesday known, so 02:30 says closed
// instead of nothing. Monday's 09-09 isn't carried over, and hours that end at midnight leave
// nothing to carry, so in the last case Tuesday stays unknown.
test.each([
  ['22-02', undefined, '01:30', 'open, will close at 2AM'],
  ['22-02', undefined, '02:30', 'closed'],
  ['22-02', '10-18', '02:30', 'closed, will open at 10AM'],
  ['09-09', '10-18', '08:00', 'closed, will open at 10AM'],
  // Closing at midnight must not keep it open for the whole next day.
  ['18-00', '10-18', '01:00', 'closed, will open at 10AM'],
  ['00-12, 12-00', undefined, '08:00', undefined],
])('after a Monday of %s and with %s on Tuesday it says at %s: %s', (before, own, now, text) => {
  const schedule = { monday: ranges(before), ...(own && { tuesday: ranges(own) }) };
  expect(textAt(tuesday + now, schedule)).toBe(text);
});

// An empty list means closed all day, whereas a missing day means that the hours are unknown and
// there is no text.
test('distinguishes a closed day from an unknown one', () => {
  expect(textAt(`${monday}12:00`, { monday: [] })).toBe('closed today');
  expect(textAt(`${monday}12:00`, { tuesday: [] })).toBeUndefined();
  expect(textAt(`${monday}12:00`)).toBeUndefined();
  // Unknown hours count neither as open nor as closed today.
  expect(placeWith()).toMatchObject({
    isOpen: false,
    isClosedToday: false,
    hasOpeningScheduleForToday: false,
  });
});

test('carries Saturday night into Sunday, also across daylight saving changes', () => {
  const schedule = { saturday: ranges('22-03:30') };
  // From 02:00 the clocks go to 03:00, half an hour before the place closes.
  expect(textAt('2026-03-29T01:59', schedule)).toBe('open, will close at 3:30AM');
  expect(textAt('2026-03-29T03:29', schedule)).toBe('open, will close at 3:30AM');
  expect(textAt('2026-03-29T03:31', schedule)).toBe('closed');
  // The hour from 02:00 comes twice.
  expect(textAt('2026-10-25T01:30:00Z', schedule)).toBe('open, will close at 3:30AM');
  // The clocks are back on winter time by then, so 02:31 UTC is 03:31 locally, one minute after
  // closing.
  expect(textAt('2026-10-25T02:31:00Z', schedule)).toBe('closed');
});
