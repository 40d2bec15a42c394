import { StyleSheet } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

export const AVATAR_SIZE = 32;

/** Messages and the typing indicator line up with each other. */
export const bubbleStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingHorizontal: 12, paddingVertical: 2, gap: 8 },
  bubble: {
    flexShrink: 1,
    borderRadius: 16,
    backgroundColor: nativeColor('surface'),
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.14)',
  },
});
