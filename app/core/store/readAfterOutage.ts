import { onReconnect } from '@/platform/networkStatus';

import { isOutage } from '../http/ApiResponse';
import type { ActionResult } from './actions';

const metOutage = ({ error, stale, payload }: ActionResult) => Boolean(error) && !stale && isOutage(payload);

/**
 * Reads again what a write has changed, when nobody knows whether the server has handled it. A read that meets the same
 * outage is repeated once the network returns.
 */
export const readAfterOutage = async (write: ActionResult, read: () => Promise<ActionResult>) => {
  if (!metOutage(write)) return;
  const reading = await read();
  if (!metOutage(reading)) return;
  const stopWaiting = onReconnect(() => {
    stopWaiting();
    void readAfterOutage(reading, read);
  });
};
