import { StyleSheet, type ViewStyle } from 'react-native';

/** CSS scroll snapping stands in for `snapToOffsets`, which only works on phones. */
export const snapStyles = StyleSheet.create({
  area: { scrollSnapType: 'x mandatory' } as ViewStyle,
  start: { scrollSnapAlign: 'start' } as ViewStyle,
  end: { scrollSnapAlign: 'end' } as ViewStyle,
});
