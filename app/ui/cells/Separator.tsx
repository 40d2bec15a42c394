/*
 * Draws a light grey line, one point high unless a prop says otherwise.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

type Props = { height?: number; color?: ColorName; style?: StyleProp<ViewStyle> };

/**
 * Later styles win, so `style` overrides `height` and `color`. A height of 0 is kept.
 */
export const Separator = ({ height, color, style }: Props) => (
  <View
    style={[
      styles.line,
      height !== undefined && { height },
      color && { backgroundColor: nativeColor(color) },
      style,
    ]}
  />
);

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: nativeColor('grey-extra-light') },
});
