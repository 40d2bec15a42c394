import { onReconnect } from '@/platform/networkStatus';

import { transportFailure } from '../http/transportFailure';
import type { ActionResult } from './actions';
import { readAfterOutage } from './readAfterOutage';

jest.mock('@/platform/networkStatus', () => ({ onReconnect: jest.fn(() => jest.fn()) }));

test('a read that meets the same outage is repeated once the network returns', async () => {
  const lost: ActionResult = { error: true, payload: transportFailure(null) };
  const read = jest.fn(async (): Promise<ActionResult> => ({ payload: 'post' })).mockResolvedValueOnce(lost);
  await readAfterOutage(lost, read);
  expect(read).toHaveBeenCalledTimes(1);

  jest.mocked(onReconnect).mock.calls.forEach(([reconnect]) => reconnect());
  expect(read).toHaveBeenCalledTimes(2);
});
