/*
 * Tests when a stored app token is reused, when a new one is requested, and that each kind of
 * failure ends in null instead of an exception. The clock is frozen, and the network status, the
 * API client and the store's dispatch are replaced, so the thunks run without a real store.
 */
import { networkStatus } from '@/platform/networkStatus';

import type { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import type { Dispatch, Thunk } from '../store/actions';
import type { AppToken } from '../user/AppToken';
import { getAppAuthToken, isTokenValid } from './appLoginActions';

const now = new Date('2026-05-04T10:00:00Z');
/**
 * The age is in milliseconds while the lifetime is in seconds, so a token expires at an age of
 * 3,600,000.
 */
const tokenOf = (age: number): AppToken => ({
  access_token: 'stored',
  expires_in: 3600,
  created_at: new Date(now.getTime() - age),
});

beforeEach(() => {
  // The frozen time also becomes the creation date of a fetched token, which lets the tests
  // compare it exactly.
  jest.useFakeTimers({ now });
});

const setUp = ({ isConnected = true, post = async (): Promise<unknown> => ({}) } = {}) => {
  jest.spyOn(networkStatus, 'fetch').mockResolvedValue({ isConnected, isInternetReachable: null });
  const api = { post: jest.fn(post) };
  const ask = (currentAppToken: AppToken | null) => {
    // Imitates the store: a thunk is called with dispatch, state and client, and an action with a
    // promise resolves to its payload. A rejection resolves too, with an error flag, which is what
    // getAppAuthToken checks.
    const dispatch = ((action: Thunk | { promise: Promise<unknown> }) =>
      typeof action === 'function'
        ? action(dispatch, () => ({ currentAppToken }), api as unknown as AuthenticatedApiClient)
        : action.promise.then(
            (payload) => ({ payload }),
            (payload: unknown) => ({ payload, error: true }),
          )) as Dispatch;
    return dispatch(getAppAuthToken());
  };
  return { ask, api };
};

test('treats a token as valid up to the millisecond in which it expires', () => {
  expect(isTokenValid(tokenOf(3_600_000))).toBe(true);
  expect(isTokenValid(tokenOf(3_600_001))).toBe(false);
  expect(isTokenValid(null)).toBe(false);
});

test('requests an app token only when none is valid and the device is online', async () => {
  const online = setUp({
    post: async () => ({ json: { data: { access_token: 'new', expires_in: 60, scope: 'all' } } }),
  });
  expect(await online.ask(tokenOf(0))).toEqual(tokenOf(0));
  expect(online.api.post).not.toHaveBeenCalled();
  const fresh = { access_token: 'new', expires_in: 60, scope: 'all', created_at: now };
  expect(await online.ask(tokenOf(3_600_001))).toEqual(fresh);

  // This replaces the network status for both set-ups, so the online expectations have to come
  // first.
  const offline = setUp({ isConnected: false });
  expect(await offline.ask(null)).toBeNull();
  expect(offline.api.post).not.toHaveBeenCalled();
});

test.each([
  ['a refusal', () => Promise.reject(new Error())],
  ['a response without a token', async () => ({ json: undefined })],
  ['silence', () => new Promise(() => undefined)],
])('lets the launch continue without a token after %s', async (_, post) => {
  const { ask } = setUp({ post });
  const token = ask(null);
  // The promise that never settles can only end through the response timeout, which fires on the
  // fake clock.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await token).toBeNull();
});
