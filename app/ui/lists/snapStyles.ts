import { StyleSheet, type ViewStyle } from 'react-native';

/** Where a scroll view comes to rest in a browser. Phones take it from `snapToOffsets`. */
export const snapStyles = StyleSheet.create({
  area: { scrollSnapType: 'x mandatory' } as ViewStyle,
  start: { scrollSnapAlign: 'start' } as ViewStyle,
  end: { scrollSnapAlign: 'end' } as ViewStyle,
});
