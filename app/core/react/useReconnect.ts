import { useEffect, useEffectEvent } from 'react';

import { onReconnect } from '@/platform/networkStatus';

/** Calls back each time the network returns. It only listens while `isNeeded`, which matters for the many images. */
export const useReconnect = (callback: () => void, isNeeded = true) => {
  const reconnect = useEffectEvent(callback);
  useEffect(() => (isNeeded ? onReconnect(() => reconnect()) : undefined), [isNeeded]);
};
