/*
 * Runs the client against a fake connection that keeps its options, so that the test can call
 * `authorize` directly. A single test takes the shared instance through its life in order:
 * created, used, destroyed and created anew.
 */
import type { RealtimeOptions } from '@/platform/realtime';

import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import { settings } from '../settings';
import { RealtimeClient } from './RealtimeClient';

/**
 * Jest moves `jest.mock` above the imports, and lets its factory refer to outer variables only if
 * their names start with `mock`.
 */
const mockConnections: { options: RealtimeOptions; disconnect: jest.Mock; hurry: jest.Mock }[] = [];
jest.mock('@/platform/realtime', () => ({
  createRealtimeConnection: (options: RealtimeOptions) => {
    const connection = { options, disconnect: jest.fn(), hurry: jest.fn() };
    mockConnections.push(connection);
    return connection;
  },
}));

test('keeps one connection, and authorises each channel with the current token', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"auth":"signed"}'));
  const api = AuthenticatedApiClient.default();
  api.authenticationToken = { access_token: 'ann', refresh_token: '' };
  expect(RealtimeClient.getInstance()).toBe(RealtimeClient.getInstance());
  // The token changes once the connection exists, so `Bearer ann2` below shows that it is read
  // when a channel is authorised, not when connecting.
  api.authenticationToken = { access_token: 'ann2', refresh_token: '' };
  expect(mockConnections).toHaveLength(1);
  const [first] = mockConnections;
  expect(await first?.options.authorize('1.2', 'private-messages.7')).toEqual({ auth: 'signed' });
  expect(fetch).toHaveBeenCalledWith(
    settings.BASE_URL.replace(/api\/$/, 'broadcasting/auth'),
    expect.objectContaining({
      body: 'socket_id=1.2&channel_name=private-messages.7',
      headers: expect.objectContaining({ Authorization: 'Bearer ann2' }),
    }),
  );

  // The answer to the authorisation request reaches `hurry` through the `onAnswer` handler that
  // the constructor sets.
  expect(first?.hurry).toHaveBeenCalled();

  RealtimeClient.destroyInstance();
  expect(first?.disconnect).toHaveBeenCalled();
  RealtimeClient.getInstance();
  expect(mockConnections).toHaveLength(2);
});
