/*
 * Checks the number helpers at the values where a simpler formula goes wrong, such as 11th, 1.005
 * and -1.
 */
import { cappedCount, mod, ordinalOf, round } from './mathUtils';

test('formats English ordinals', () => {
  expect([1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 111, 112].map(ordinalOf)).toEqual(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 22nd 23rd 111th 112th'.split(' '),
  );
});

test.each([
  [1.005, 2, 1.01],
  [-2.5, 0, -2],
  [1.0000005, 6, 1.000001],
  [4.2e-7, 6, 0],
  [5.2e-7, 6, 0.000001],
])('rounds %d to %i decimals', (value, decimals, rounded) => {
  expect(round(value, decimals)).toBeCloseTo(rounded, 12);
});

test('caps a count', () => {
  expect([99, 100].map((count) => cappedCount(count))).toEqual([99, '+99']);
});

test('never returns a negative remainder', () => {
  expect(mod(-1, 7)).toBe(6);
});
