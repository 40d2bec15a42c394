import { StyleSheet, View, type ViewProps } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

/** Only iOS blurs what lies behind the surface. Elsewhere it is opaque. */
export const BlurredSurface = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.surface, style]} />
);

const styles = StyleSheet.create({ surface: { backgroundColor: nativeColor('surface') } });
