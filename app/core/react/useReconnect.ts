import { useEffect, useEffectEvent } from 'react';

import { onReconnect } from '@/platform/networkStatus';

/** Calls back when the network returns while `isNeeded`, such as after a failure. */
export const useReconnect = (callback: () => unknown, isNeeded: boolean) => {
  const reconnect = useEffectEvent(callback);
  useEffect(() => (isNeeded ? onReconnect(() => reconnect()) : undefined), [isNeeded]);
};
