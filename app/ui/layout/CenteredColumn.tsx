import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

const MEDIUM_WIDTH = 768;
const LARGE_WIDTH = 1024;

type Props = {
  /** The grid has this many columns in total. */
  size: number;
  /** The content spans this many grid columns in small, medium and large windows. */
  sm: number;
  md: number;
  lg: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const CenteredColumn = ({ size, sm, md, lg, style, children }: Props) => {
  const { width } = useWindowDimensions();
  const columns = width >= LARGE_WIDTH ? lg : width >= MEDIUM_WIDTH ? md : sm;
  return (
    <View style={[styles.row, style]}>
      <View style={{ width: `${(100 * columns) / size}%` }}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
});
