/*
 * Styles the drag handle and the full-width surface below it, rounded at the top corners only.
 * BottomDrawer lets its style prop override the surface.
 */
import { StyleSheet } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

export const bottomDrawerStyles = StyleSheet.create({
  handle: {
    width: 48,
    height: 6,
    borderRadius: 3,
    marginVertical: 10,
    alignSelf: 'center',
    backgroundColor: nativeColor('grey-extra-light'),
  },
  drawer: {
    width: '100%',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: nativeColor('surface'),
  },
});
