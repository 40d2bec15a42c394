/*
 * Checks the validation and editing of date ranges, using hours of one fixed day as the dates.
 */
import { areDateRangesValid, changeDateRange, newDateRange } from './EventDateRange';

const at = (hour?: number) => (hour === undefined ? null : new Date(2040, 5, 1, hour));
const range = ([from, to]: number[]) => newDateRange({ startingDate: at(from), endingDate: at(to) });

// Ranges are written as [start, end] hours, and a missing hour becomes null, so [10] has no end.
// The ranges [12, 14] and [10, 12] are out of order and touch at 12, which passes, while [10, 13]
// overlaps.
test.each<[number[][], boolean]>([
  [[], false],
  [[[10]], false],
  [[[10, 12], []], false],
  [
    [
      [12, 14],
      [10, 12],
    ],
    true,
  ],
  [
    [
      [12, 14],
      [10, 13],
    ],
    false,
  ],
  [
    [
      [10, 20],
      [12, 14],
    ],
    false,
  ],
])('the hours %j are valid: %s', (hours, isValid) =>
  expect(areDateRangesValid(hours.map(range))).toBe(isValid),
);

test('moving a start past its end clears that end only', () => {
  const [first, second] = [range([10, 12]), range([14, 16])];
  expect(changeDateRange([first, second], { ...first, startingDate: at(13) })).toEqual([
    { id: first.id, startingDate: at(13), endingDate: null },
    second,
  ]);
});
