/*
 * Checks the conversion between dates and input texts in both directions, once for each mode.
 */
import { fromInputValue, toInputValue } from './dateInputValues';

/**
 * So late in the evening, a conversion in UTC would give the next day in zones west of Greenwich.
 */
const evening = new Date(2021, 6, 5, 23, 45);

test.each([
  ['date', '2021-07-05', new Date(2021, 6, 5)],
  ['time', '23:45', evening],
  ['datetime', '2021-07-05T23:45', evening],
] as const)('formats and parses a %s in local time', (mode, text, date) => {
  expect(toInputValue(evening, mode)).toBe(text);
  expect(fromInputValue(text, mode, evening)).toEqual(date);
});
