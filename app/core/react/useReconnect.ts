import { useEffect, useEffectEvent } from 'react';

import { onReconnect } from '@/platform/networkStatus';

/** Calls back each time the network returns. */
export const useReconnect = (callback: () => void) => {
  const reconnect = useEffectEvent(callback);
  useEffect(() => onReconnect(() => reconnect()), []);
};
