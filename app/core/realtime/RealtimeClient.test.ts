import type { RealtimeOptions } from '@/platform/realtime';

import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import { settings } from '../settings';
import { RealtimeClient } from './RealtimeClient';

const mockConnections: { options: RealtimeOptions; disconnect: jest.Mock }[] = [];
jest.mock('@/platform/realtime', () => ({
  createRealtimeConnection: (options: RealtimeOptions) => {
    const connection = { options, disconnect: jest.fn() };
    mockConnections.push(connection);
    return connection;
  },
}));

test('keeps one connection, and authorises each channel with the current token', () => {
  const api = AuthenticatedApiClient.default();
  api.authenticationToken = { access_token: 'ann', refresh_token: '' };
  expect(RealtimeClient.getInstance()).toBe(RealtimeClient.getInstance());
  api.authenticationToken = { access_token: 'ann2', refresh_token: '' };
  expect(mockConnections).toHaveLength(1);
  const [first] = mockConnections;
  expect(first?.options.getAuthorizationHeaders()).toEqual({ Authorization: 'Bearer ann2' });
  expect(`${settings.BASE_URL} ${first?.options.authorizationURL}`).toMatch(
    /^(.*\/)api\/ \1broadcasting\/auth$/,
  );

  RealtimeClient.destroyInstance();
  expect(first?.disconnect).toHaveBeenCalled();
  RealtimeClient.getInstance();
  expect(mockConnections).toHaveLength(2);
});
