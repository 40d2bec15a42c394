/*
 * Checks which slides stay mounted while a carousel moves and while it rests, by calling the two
 * pure functions with plain ranges.
 */
import { type MountedSlides, whileMoving, whileResting } from './mountedSlides';

const REACH = 3;

// At 12.1 the slides 11 to 14 are needed. Two reaches back from 14 is 8, so slide 7 is dropped.
test.each<[string, MountedSlides, number, MountedSlides]>([
  ['mounts nothing while slides are left', { first: 7, last: 13, restsOn: 10 }, 11.5, { first: 7, last: 13 }],
  ['mounts the next slide when they run out', { first: 7, last: 13 }, 12.1, { first: 8, last: 14 }],
  ['does so backwards too', { first: 7, last: 13 }, 7.9, { first: 6, last: 12 }],
  ['mounts none of the slides that it jumps over', { first: 7, last: 13 }, 40, { first: 39, last: 41 }],
])('a moving carousel %s', (_, mounted, position, expected) => {
  expect(whileMoving(mounted, position, REACH)).toEqual(expected);
});

test('a late scroll event does not end the rest', () => {
  const mounted = { first: 9, last: 11, restsOn: 10 };
  // `toBe` matters here, because the carousel skips its update when it gets the same object back.
  expect(whileMoving(mounted, 10.001, REACH)).toBe(mounted);
});

test('a resting carousel mounts one slide at a time, and stops at its reach', () => {
  const steps = [];
  // Slides 5 and 6 lie beyond the reach, so the first step drops both while it mounts slide 12.
  let mounted: MountedSlides = { first: 5, last: 11, restsOn: 10 };
  for (let next; (next = whileResting(mounted, REACH)) !== mounted; mounted = next) {
    steps.push([next.first, next.last]);
  }
  expect(steps).toEqual([
    [7, 12],
    [7, 13],
  ]);
});
