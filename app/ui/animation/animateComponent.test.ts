/*
 * Checks when an animation starts and with which settings, by recording the name, duration and
 * elapsed fake time of each `animate` call.
 */
import { animateComponentIn, animateComponentOut } from './animateComponent';

const start = Date.now();
const animate = jest.fn(async (name: string, duration: number) => {
  calls.push([name, duration, Date.now() - start]);
});
let calls: unknown[] = [];

beforeEach(() => {
  // Setting the clock back to `start` makes the elapsed times begin at 0 in each test.
  jest.useFakeTimers({ now: start });
  calls = [];
});

test('staggers entrances but not exits', async () => {
  const settings = { in: { duration: 130 } };
  void animateComponentIn({ animate }, settings, 3);
  void animateComponentIn({ animate }, settings);
  void animateComponentOut({ animate }, settings);
  // Order 3 waits 3 × 50 = 150 ms, so at 149 ms only the two undelayed calls have run. The exit
  // lasts the default 200 ms because `settings` changes the entrance alone.
  await jest.advanceTimersByTimeAsync(149);
  expect(calls).toEqual([
    ['fadeIn', 130, 0],
    ['fadeOut', 200, 0],
  ]);
  await jest.advanceTimersByTimeAsync(1);
  expect(calls.at(-1)).toEqual(['fadeIn', 130, 150]);
});

test('rejects when there is no element', async () => {
  // The expectation is attached before the timers advance, since the rejection comes during the 50
  // ms step and would otherwise be unhandled.
  const entrance = expect(animateComponentIn(null, {}, 1)).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(50);
  await entrance;
});
