/*
 * Tests that the status is fetched once at launch and that a call made before then gets the same
 * answer.
 */
import { networkStatus } from '@/platform/networkStatus';

import { getNetInfoStatus, initNetInfo } from './netInfo';

test('keeps the network status from launch, and makes earlier callers wait for it', async () => {
  const atStart = { isConnected: true, isInternetReachable: null };
  const fetchStatus = jest.spyOn(networkStatus, 'fetch').mockResolvedValue(atStart);
  // This must stay ahead of initNetInfo and without an await, which would wait forever.
  const early = getNetInfoStatus();
  await initNetInfo();
  expect(await early).toEqual(atStart);
  expect(await getNetInfoStatus()).toEqual(atStart);
  expect(fetchStatus).toHaveBeenCalledTimes(1);
});
