/*
 * Checks how an event sorts its date ranges, picks the next one, formats them and matches them
 * against days. eventOn builds an event from pairs of start and end, and the fake clock decides
 * which ranges are still upcoming. Inputs are in UTC but the expected texts and days are in Paris
 * time, so 10:00Z reads as 11:00 in winter.
 */
import { Event } from './Event';
import { eventRecord } from './itemFixtures';

const eventOn = (...dates: [start: string | null, end: string | null][]) => {
  const event = Event.fromJSON(
    eventRecord({ dates: dates.map(([starting_at, ending_at]) => ({ starting_at, ending_at })) }),
    [],
    'en',
  );
  if (!event) throw new Error('No event');
  return event;
};

beforeEach(() => jest.useFakeTimers());

const ball: [string, string] = ['2026-03-10T10:00:00.000Z', '2026-03-10T12:00:00.000Z'];
const concert: [string, string] = ['2026-03-05T18:00:00.000Z', '2026-03-05T22:00:00.000Z'];

test('keeps a date range as the next one until it ends', () => {
  // The later range is passed first, so the result depends on sorting. One event can serve all
  // four times because it caches its parsed dates but compares them with the clock on each access.
  const event = eventOn(ball, concert);
  const nextAt = (now: string) => {
    jest.setSystemTime(new Date(now));
    return event.nextUpcomingDate?.startingAt.toISOString();
  };
  expect(nextAt('2026-03-04T00:00:00Z')).toBe(concert[0]);
  expect(nextAt('2026-03-06T00:00:00Z')).toBe(ball[0]);
  expect(nextAt('2026-03-10T11:59:59.999Z')).toBe(ball[0]);
  // The end itself is exclusive: a range that ends right now is no longer upcoming.
  expect(nextAt('2026-03-10T12:00:00Z')).toBeUndefined();
});

test('formats its dates, earliest first', () => {
  jest.setSystemTime(new Date('2026-03-06T00:00:00Z'));
  // The range without an end is formatted as a single day, but it never counts as upcoming, so the
  // second list omits it.
  const event = eventOn(ball, ['2026-03-12T10:00:00.000Z', null], concert);
  const dance = '10th March, from 11:00 to 13:00';
  expect(event.getEventDatesText('en')).toEqual(['5th March, from 19:00 to 23:00', dance, 'Mar 12']);
  expect(event.getEventDatesText('en', { upcoming: true })).toEqual([dance]);
  expect(event.getEventDatesTextForCarousel('fr')).toBe('Mar. 10 Mars à 11:00 - Mar. 10 Mars à 13:00');
});

test.each([
  // It is 23:55 in Paris, and earlier that evening further west.
  ['2026-03-31T21:55:00.000Z', '2026-04-01T00:10:00.000Z', ['2026-03-31', '2026-04-01']],
  ['2026-02-28T23:30:00.000Z', '2026-03-01T02:00:00.000Z', ['2026-03-01']],
  // The range includes a 23-hour day, when daylight saving time starts.
  ['2026-03-28T23:00:00.000Z', '2026-03-29T22:30:00.000Z', ['2026-03-29', '2026-03-30']],
])('an event from %s until %s takes place on %j', (start, end, days) => {
  const event = eventOn([start, end]);
  // These days surround the expected ones, so a match one day too early or too late fails the
  // test.
  const around = ['02-28', '03-01', '03-02', '03-28', '03-29', '03-30', '03-31', '04-01', '04-02'];
  const matching = around.map((day) => `2026-${day}`).filter((day) => event.matchesDates([`${day}T12:00`]));
  expect(matching).toEqual(days);
});

test('has no dates without a start and an end', () => {
  // A start alone doesn't make a complete range, so it counts no more than an empty list.
  for (const event of [eventOn(['2026-03-05T18:00:00.000Z', null]), eventOn()]) {
    expect(event).toMatchObject({ hasDates: false, nextUpcomingDate: null });
    expect(event.getEventDatesText('en')).toBeNull();
    expect(event.matchesDates(['2026-03-05'])).toBe(false);
  }
});
