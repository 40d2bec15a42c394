import { useEffect, useEffectEvent } from 'react';

import { hardwareBack } from './hardwareBack';

/**
 * While `isActive`, Back calls `onBack` instead of leaving the screen. Whatever became active last is served first.
 * Screens use `useScreenBack`, since they stay mounted under other screens.
 */
export const useHardwareBack = (isActive: boolean, onBack: () => void) => {
  const handleBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return undefined;
    return hardwareBack.subscribe(() => {
      handleBack();
      return true;
    });
  }, [isActive]);
};
