import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '@/platform/useHardwareBack';

export type DrawerOverlayProps = { label: string; children: ReactNode; onBack: () => void };

/**
 * This is not a native `Modal`, because screens that a drawer opens, such as the camera, cannot be presented above one.
 */
export const DrawerOverlay = ({ label, children, onBack }: DrawerOverlayProps) => {
  useHardwareBack(true, onBack);
  return (
    <View
      accessibilityViewIsModal
      aria-label={label}
      onAccessibilityEscape={onBack}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
};
