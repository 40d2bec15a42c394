import { networkStatus } from '@/platform/networkStatus';

import { getNetInfoStatus, initNetInfo } from './netInfo';

test('keeps the network status of the start, and makes those wait who ask before it', async () => {
  const atStart = { isConnected: true, isInternetReachable: null };
  const fetchStatus = jest.spyOn(networkStatus, 'fetch').mockResolvedValue(atStart);
  const early = getNetInfoStatus();
  await initNetInfo();
  expect(await early).toEqual(atStart);
  expect(await getNetInfoStatus()).toEqual(atStart);
  expect(fetchStatus).toHaveBeenCalledTimes(1);
});
