/*
 * Watches the network status and calls back on each change from known offline to not known
 * offline.
 */
import { useEffect, useEffectEvent } from 'react';

import { networkStatus } from '@/platform/networkStatus';

import { isKnownOffline } from './useIsOffline';

/** Calls back each time the network returns. */
export const useReconnect = (onReconnect: () => void) => {
  const reconnect = useEffectEvent(onReconnect);
  useEffect(() => {
    // The first status can't call back. The sequence offline, offline, online calls back once.
    let wasOffline = false;
    return networkStatus.subscribe((status) => {
      const isOffline = isKnownOffline(status);
      if (wasOffline && !isOffline) reconnect();
      wasOffline = isOffline;
    });
  }, []);
};
