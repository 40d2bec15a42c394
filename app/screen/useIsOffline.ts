import { useEffect, useState } from 'react';

import { type NetworkStatus, networkStatus } from '@/platform/networkStatus';

/** Reachability is unknown for a moment after the launch, and that must not hold back the first requests. */
export const isKnownOffline = ({ isConnected, isInternetReachable }: NetworkStatus) =>
  !isConnected || isInternetReachable === false;

export const useIsOffline = () => {
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => networkStatus.subscribe((status) => setIsOffline(isKnownOffline(status))), []);
  return isOffline;
};
