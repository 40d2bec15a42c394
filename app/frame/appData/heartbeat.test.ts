/*
 * Drives the heartbeat with fake timers and a mocked beat, and counts the beats to see when it
 * goes on, stops or starts again.
 */
import { createHeartbeat } from './heartbeat';

const HALF_A_MINUTE = 30_000;

beforeEach(() => jest.useFakeTimers());

test('beats at once and every 30 seconds while the server says so', async () => {
  const beat = jest.fn(async (): Promise<unknown> => 204);
  const heartbeat = createHeartbeat(beat);

  heartbeat.start();
  // The second start finds a timer running and does nothing, so there is still one beat and one
  // interval.
  heartbeat.start();
  expect(beat).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(2 * HALF_A_MINUTE);
  // One beat at the start and one after each of the two half minutes make three.
  expect(beat).toHaveBeenCalledTimes(3);

  heartbeat.stop();
  await jest.advanceTimersByTimeAsync(2 * HALF_A_MINUTE);
  expect(beat).toHaveBeenCalledTimes(3);
});

test.each([200, 401, false, undefined])(
  'stops after the answer %p, and can be started again',
  async (answer) => {
    const beat = jest.fn(async (): Promise<unknown> => answer);
    const heartbeat = createHeartbeat(beat);

    heartbeat.start();
    await jest.advanceTimersByTimeAsync(2 * HALF_A_MINUTE);
    expect(beat).toHaveBeenCalledTimes(1);

    // A start is ignored while a timer is set, so a second beat proves that the answer cleared it.
    heartbeat.start();
    expect(beat).toHaveBeenCalledTimes(2);
  },
);

test('a late refusal does not end the heartbeat that was started after it', async () => {
  let refuse: (status: number) => void = () => undefined;
  const beat = jest
    .fn(async (): Promise<unknown> => 204)
    .mockImplementationOnce(() => new Promise((resolve) => (refuse = resolve)));
  const heartbeat = createHeartbeat(beat);

  heartbeat.start();
  heartbeat.stop();
  heartbeat.start();
  // The refusal belongs to the first beat, whose timer has since been replaced, so it is ignored.
  // The beats are the refused one, the one at the restart and the one after 30 seconds: three in
  // all.
  refuse(401);
  await jest.advanceTimersByTimeAsync(HALF_A_MINUTE);
  expect(beat).toHaveBeenCalledTimes(3);
});
