import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import { networkStatus } from './networkStatus';

test('an unavailable status counts as offline', async () => {
  jest.mocked(NetInfo.fetch).mockRejectedValueOnce(new Error('no answer'));
  expect(await networkStatus.fetch()).toEqual({ isConnected: false, isInternetReachable: false });

  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: null } as NetInfoState);
  expect(await networkStatus.fetch()).toMatchObject({ isConnected: false });
});

test('a subscriber is notified once per change', () => {
  const listener = jest.fn();
  networkStatus.subscribe(listener);
  const tell = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0];
  for (const [type, isInternetReachable] of [
    ['wifi', null],
    ['wifi', true],
    ['cellular', true],
    ['cellular', false],
  ]) {
    tell?.({ type, isConnected: true, isInternetReachable } as NetInfoState);
  }
  expect(listener.mock.calls.map(([status]) => status.isInternetReachable)).toEqual([null, true, false]);
});
