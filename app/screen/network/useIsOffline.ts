/*
 * Tells a component whether the device is known to be offline, with false until a status arrives.
 */
import { useEffect, useState } from 'react';

import { isKnownOffline, networkStatus } from '@/platform/networkStatus';

export const useIsOffline = () => {
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => networkStatus.subscribe((status) => setIsOffline(isKnownOffline(status))), []);
  return isOffline;
};
