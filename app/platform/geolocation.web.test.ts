/*
 * Exercises the browser implementation against fake `navigator.geolocation` objects: the distance
 * filter, the shared latest position, a refused watch and an outdated position. The latest
 * position and the set of running watches live in the module and outlast a test, so each test
 * stops its watch at the end.
 */
import { geolocation } from './geolocation';

test('a watch reports the first position, then only moves of at least its distance filter', () => {
  const watch = { move: (_latitude: number, _longitude: number) => {}, clearWatch: jest.fn() };
  const watchPosition = (onPosition: PositionCallback) => {
    // Each call plays the browser reporting a new position to the watch.
    watch.move = (latitude, longitude) =>
      onPosition({ coords: { latitude, longitude } } as GeolocationPosition);
    return 7;
  };
  Object.assign(navigator, { geolocation: { watchPosition, clearWatch: watch.clearWatch } });

  const told: number[][] = [];
  const stop = geolocation.watchPosition({ distanceFilter: 10 }, ({ coords }) =>
    told.push([coords.latitude, coords.longitude]),
  );
  watch.move(45.76, 4.83);
  watch.move(45.76008, 4.83); // 9 m north
  watch.move(45.76, 4.83012); // 9.3 m east: a degree is shorter here than at the equator
  watch.move(45.76008, 4.83008); // 11 m from the first position, though each step was short
  watch.move(45.76, 4.83);
  // Distances count from the last reported position, so the two dropped steps leave the reference
  // at the first one. The return to the start is 11 m from the second report, and is told again.
  expect(told).toEqual([
    [45.76, 4.83],
    [45.76008, 4.83008],
    [45.76, 4.83],
  ]);

  stop();
  expect(watch.clearWatch).toHaveBeenCalledWith(7);
});

test('while a watch runs, requests and new watches get the latest position without waiting for a move', async () => {
  const [first, later] = [45.76, 45.77].map((latitude) => ({ coords: { latitude, longitude: 4.83 } }));
  const answers = [first, later];
  const getCurrentPosition = (onPosition: (position: unknown) => void) => onPosition(answers.shift());
  Object.assign(navigator, { geolocation: { watchPosition: () => 7, getCurrentPosition, clearWatch() {} } });
  // No watch is running, so this takes the first answer from the browser and remembers it for the
  // watch below.
  await geolocation.getCurrentPosition();

  const onPosition = jest.fn();
  const stop = geolocation.watchPosition({}, onPosition);
  expect(await geolocation.getCurrentPosition()).toBe(first);
  // The watch reports the remembered position in a microtask, which has run by the time the
  // request above is awaited.
  expect(onPosition.mock.calls).toEqual([[first]]);

  stop();
  // With the last watch gone nothing keeps the position current, so the browser is asked again and
  // gives its second answer.
  expect(await geolocation.getCurrentPosition()).toBe(later);
});

test('a refused watch keeps no position current, so each request reads its own', async () => {
  const answers = [45.76, 45.77].map((latitude) => ({ coords: { latitude, longitude: 4.83 } }));
  const getCurrentPosition = (onPosition: (position: unknown) => void) => onPosition(answers.shift());
  let refuse = (_error: object) => {};
  const watchPosition = (_onPosition: unknown, onError: typeof refuse) => {
    refuse = onError;
    return 7;
  };
  Object.assign(navigator, { geolocation: { watchPosition, getCurrentPosition, clearWatch() {} } });
  const stop = geolocation.watchPosition({}, jest.fn());
  // A refusal takes the watch out of the running ones, although `stop` hasn't been called. If it
  // still counted, the second request below would get the remembered 45.76 instead of 45.77.
  refuse({ code: 1 });
  await geolocation.getCurrentPosition();
  expect(await geolocation.getCurrentPosition()).toMatchObject({ coords: { latitude: 45.77 } });
  stop();
});

test('a position from long before the running watch answers a request only when the browser stays silent', async () => {
  jest.useFakeTimers();
  const [old, current] = [45.76, 45.77].map((latitude) => ({ coords: { latitude, longitude: 4.83 } }));
  // Only the first request is answered. Later ones stay silent until another answer is queued.
  const getCurrentPosition = jest.fn().mockImplementationOnce((onPosition) => onPosition(old));
  Object.assign(navigator, { geolocation: { watchPosition: () => 7, getCurrentPosition, clearWatch() {} } });
  await geolocation.getCurrentPosition();

  // A minute exceeds `FRESH_FOR`, so the watch marks the position as outdated when it starts. The
  // clock must therefore advance before that.
  jest.advanceTimersByTime(60_000);
  const onPosition = jest.fn();
  const stop = geolocation.watchPosition({}, onPosition);
  const unanswered = geolocation.getCurrentPosition();
  // This fires the `SILENCE` timer, which settles the waiting request with the old position.
  await jest.runAllTimersAsync();
  expect(await unanswered).toBe(old);
  expect(onPosition).not.toHaveBeenCalled();

  // Now the browser answers at once, ahead of the fallback timer, and the new position wins.
  getCurrentPosition.mockImplementationOnce((answer) => answer(current));
  expect(await geolocation.getCurrentPosition()).toBe(current);
  stop();
  jest.useRealTimers();
});
