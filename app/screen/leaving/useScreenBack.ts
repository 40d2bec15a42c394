import { useIsFocused } from '@react-navigation/native';

import { useHardwareBack } from '@/platform/useHardwareBack';

/**
 * While `isActive` and the screen is focused, Back calls `onBack` and the screen stays: it closes an overlay, say, or
 * returns to a wizard's previous step. To ask before changes are discarded, use `useLeaveGuard`, which also
 * covers the header's button and the swipe.
 */
export const useScreenBack = (isActive: boolean, onBack: () => void) => {
  const isFocused = useIsFocused();
  useHardwareBack(isActive && isFocused, onBack);
};
