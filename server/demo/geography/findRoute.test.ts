/*
 * Checks on the generated streets that a route stays between its two houses.
 */
import { metresBetween } from './distance';
import { findRoute } from './findRoute';
import { addressAt, streets } from './streets';

test.each([
  ['within one block', 0.02, 0.05],
  ['away from the nearest corner', 0.04, 0.55],
  ['in the opposite direction', 0.55, 0.04],
])('a route along a street never doubles back: %s', (_, fromShare, toShare) => {
  for (const street of streets.slice(0, 8)) {
    const [from, to] = [addressAt(street, fromShare), addressAt(street, toShare)];
    // A point between the houses gives about zero; one 50 m past either end gives about 50. A
    // missing route counts as Infinity and fails.
    const overshoots = findRoute(from, to)?.points.map(
      (point) => Math.max(metresBetween(point, from), metresBetween(point, to)) - metresBetween(from, to),
    );
    // Each house stands up to 8 m off its street.
    expect(Math.max(...(overshoots ?? [Infinity]))).toBeLessThan(20);
  }
});
