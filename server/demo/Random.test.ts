/*
 * Checks that `sample` draws positions, not values, and caps the amount.
 */
import { Random } from './Random';

test.each([
  [2, 2],
  [3, 3],
  [5, 3],
])('a sample of %i from three equal values has %i of them', (amount, length) => {
  expect(new Random('seed').sample(['a', 'a', 'a'], amount)).toHaveLength(length);
});
