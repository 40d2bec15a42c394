/*
 * Drives `joinPresence` through a fake channel: the tests call the bound listeners by event name
 * and read the outcome from the mocked functions. Both tests share the channel and its listeners,
 * so what the first test binds is still bound in the second.
 */
import { transportFailure } from '@/core/http/transportFailure';
import { type RealtimeListener, REFUSED, SUBSCRIBED } from '@/platform/realtime';

import { joinPresence } from './joinPresence';

const mockListeners: Record<string, RealtimeListener> = {};
const mockChannel = {
  isSubscribed: () => false,
  // `joinPresence` and `joinChannel` both listen for REFUSED and SUBSCRIBED, so a later listener
  // is chained behind the earlier one instead of replacing it.
  bind(event: string, listener: RealtimeListener) {
    const earlier = mockListeners[event];
    mockListeners[event] = (...args) => {
      earlier?.(...args);
      listener(...args);
    };
  },
  unbind: jest.fn(),
  trigger: jest.fn(),
  resubscribe: jest.fn(),
  unsubscribe: jest.fn(),
};
jest.mock('@/core/realtime/RealtimeClient', () => ({
  RealtimeClient: { getInstance: () => ({ subscribe: () => mockChannel }) },
}));

test('a 403 is retried five times in a row, an outage always but ever more slowly, other refusals never, and nothing after leaving', () => {
  jest.useFakeTimers();
  const presence = joinPresence(1, 'me', { onJoin: jest.fn(), onTypingChange: jest.fn(), onSeen: jest.fn() });
  const refuse = (status: number, times = 1) => {
    for (let count = 0; count < times; count++) {
      mockListeners[REFUSED]?.({ status });
      jest.advanceTimersByTime(1000);
    }
    return mockChannel.resubscribe.mock.calls.length;
  };

  expect(refuse(500)).toBe(0);
  // Five retries use up the limit, so the last two of the seven refusals start no timer.
  expect(refuse(403, 7)).toBe(5);
  mockListeners[SUBSCRIBED]?.({});
  // SUBSCRIBED has put the retry count back to zero, so one more 403 brings the total to six.
  expect(refuse(403)).toBe(6);

  const countRetriesAfterOutage = (delay: number) => {
    mockChannel.resubscribe.mockClear();
    mockListeners[REFUSED]?.(transportFailure('The server is away'));
    jest.advanceTimersByTime(delay);
    return mockChannel.resubscribe.mock.calls.length;
  };
  // The waits are 1000, 2000 and 4000. The second is only half over when the third failure clears
  // it and starts its own.
  expect([1000, 1000, 4000].map(countRetriesAfterOutage)).toEqual([1, 0, 1]);
  mockListeners[SUBSCRIBED]?.({});
  expect(countRetriesAfterOutage(1000)).toBe(1);

  mockListeners[REFUSED]?.({ status: 403 });
  // A retry is still waiting here, so the timer count below is zero only if leaving clears it.
  presence.leave();
  expect(jest.getTimerCount()).toBe(0);
});

test('what the user does on a second device is not taken for the other user', () => {
  const listeners = { onJoin: jest.fn(), onTypingChange: jest.fn(), onSeen: jest.fn() };
  joinPresence(1, 'me', listeners);
  for (const user_id of ['me', 'them']) {
    mockListeners['client-user-is-typing']?.({ status: true }, { user_id });
    mockListeners['client-mark-as-seen']?.({}, { user_id });
  }
  expect(listeners.onTypingChange).toHaveBeenCalledTimes(1);
  expect(listeners.onSeen).toHaveBeenCalledTimes(1);
});
