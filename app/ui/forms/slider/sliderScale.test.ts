/*
 * Checks that steps are counted from the lower end: on a scale from 8 in steps of 5, 12 becomes
 * 13. A step beyond the upper end is cut back to it, so 9.9 gives 10 rather than 12.
 */
import { snapToScale } from './sliderScale';

test.each([
  { value: 0.29, scale: { min: 0, max: 1, step: 0.1 }, expected: 0.3 },
  { value: 12, scale: { min: 8, max: 70, step: 5 }, expected: 13 },
  { value: Infinity, scale: { min: 8, max: 70, step: 5 }, expected: 70 },
  { value: -3, scale: { min: 8, max: 70, step: 5 }, expected: 8 },
  { value: 9.9, scale: { min: 0, max: 10, step: 6 }, expected: 10 },
  { value: 2.5, scale: { min: 0, max: 10, step: 0 }, expected: 2.5 },
])('$value snaps to $expected on $scale', ({ value, scale, expected }) =>
  expect(snapToScale(value, scale)).toBe(expected),
);
