import { BlurView } from 'expo-blur';
import { StyleSheet, type ViewProps } from 'react-native';

export const BlurredSurface = ({ style, ...props }: ViewProps) => (
  <BlurView {...props} tint="light" style={[styles.surface, style]} />
);

const styles = StyleSheet.create({
  /** Without the clipping, the blur would ignore rounded corners. */
  surface: { overflow: 'hidden', backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
