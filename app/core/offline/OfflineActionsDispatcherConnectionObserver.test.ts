/*
 * Runs the observer against a fake network and a dispatcher that only records its calls, once with
 * a subscription and once with polling. Both runs must produce the same calls, and none may follow
 * after the observer is stopped.
 */
import type { NetworkStatus } from '@/platform/networkStatus';

import { OfflineActionsDispatcherConnectionObserver } from './OfflineActionsDispatcherConnectionObserver';

const online = { isConnected: true, isInternetReachable: true };
/**
 * A null reachability must count as offline, which is why the first `start()` resolves to false
 * and records 'stop'.
 */
const unknown = { isConnected: true, isInternetReachable: null };

const setUp = (usePooling: boolean) => {
  const calls: string[] = [];
  const dispatcher = { start: () => void calls.push('start'), stop: () => void calls.push('stop') };
  const listeners = new Set<(status: NetworkStatus) => void>();
  const network = {
    status: unknown as NetworkStatus,
    fetch: async () => network.status,
    subscribe: (listener: (status: NetworkStatus) => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const observer = new OfflineActionsDispatcherConnectionObserver(dispatcher, network, usePooling, 1000, {
    log() {},
  });
  const change = (status: NetworkStatus) => {
    // The status is set before the listeners run, because a polling observer has no listener and
    // sees the change only through `fetch`.
    network.status = status;
    listeners.forEach((listener) => listener(status));
  };
  return { observer, calls, change };
};

beforeEach(() => {
  jest.useFakeTimers();
});

test.each([
  ['by listening', false],
  ['by polling', true],
])('runs the queue while the internet is reachable, %s', async (_, usePooling) => {
  const { observer, calls, change } = setUp(usePooling);
  expect(await observer.start()).toBe(false);
  expect(calls).toEqual(['stop']);
  change(online);
  await jest.advanceTimersByTimeAsync(1000);
  expect(calls).toEqual(['stop', 'start']);
  observer.stop();
  change(unknown);
  // Five polling intervals pass here, so a timer that was still running would record a second
  // 'stop'.
  await jest.advanceTimersByTimeAsync(5000);
  expect(calls).toEqual(['stop', 'start']);
});
