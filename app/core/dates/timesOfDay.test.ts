import {
  closesAtNextDay,
  getClosingDateFor,
  getHourStringIn12HourFormat,
  type TimeOfDay,
} from './timesOfDay';

const at = (hours: number, minutes = 0): TimeOfDay => ({ hours, minutes, seconds: 0 });

// Daylight saving time starts in the night after this day.
const saturday = new Date(2021, 2, 27, 20);

test.each([
  [at(9), at(18), new Date(2021, 2, 27, 18)],
  [at(18), at(4), new Date(2021, 2, 28, 4)],
  [at(18), at(0), new Date(2021, 2, 28)],
  [at(9), at(9), new Date(2021, 2, 28, 9)],
  [at(10, 30), at(10), new Date(2021, 2, 28, 10)],
])('a place that opens at %p and closes at %p', (opening, closing, closes) => {
  expect(getClosingDateFor(closing, opening, saturday)).toEqual(closes);
});

test('decides by the hours alone whether a range ends on the next day', () => {
  expect(closesAtNextDay(at(22), at(1))).toBe(true);
  expect(closesAtNextDay(at(10, 30), at(10))).toBe(false);
});

test('formats a time that a daylight saving change skips today', () => {
  jest.useFakeTimers({ now: new Date(2021, 2, 28, 12) });
  expect(getHourStringIn12HourFormat(2, 30, 'en')).toBe('2:30AM');
});
