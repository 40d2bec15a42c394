import type { ReactNode, Ref } from 'react';
import {
  type Insets,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style' | 'children' | 'hitSlop'> & {
  ref?: Ref<View>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed. */
  activeOpacity?: number;
  /** Colour behind the content while pressed. */
  underlayColor?: string;
  /**
   * How far presses count beyond the edges. They always count in at least 44 points each way; with null only where
   * something is drawn, which saves a view in what is larger anyway, such as a row.
   */
  hitSlop?: Insets | null;
};

/** Not Pressable's own `hitSlop`, which browsers don't know. A flattened view could not be pressed. */
const TouchArea = ({ hitSlop }: Pick<TouchableProps, 'hitSlop'>) => {
  if (hitSlop === null) return null;
  const minTarget = <View collapsable={false} style={styles.minTarget} />;
  if (!hitSlop) return minTarget;
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop;
  return (
    <View
      collapsable={false}
      style={[styles.slop, { top: -top, right: -right, bottom: -bottom, left: -left }]}
    >
      {minTarget}
    </View>
  );
};

/** What can be pressed, of whatever shape: everything in the kit that reacts to a finger stands on this. */
export const Touchable = ({
  children,
  style,
  activeOpacity = 0.2,
  underlayColor,
  hitSlop,
  ...props
}: TouchableProps) => (
  <Pressable
    role="button"
    {...props}
    style={({ pressed }) => [
      styles.touchable,
      hitSlop === null && styles.row,
      style,
      pressed && { opacity: activeOpacity },
      pressed && underlayColor !== undefined && { backgroundColor: underlayColor },
    ]}
  >
    <TouchArea hitSlop={hitSlop} />
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  /** Apart from the edge, the browser's ring around what has the focus shows on any colour. */
  touchable: { outlineOffset: 2 },
  /** A list would cut the ring off at its edges. */
  row: { outlineOffset: -2 },
  slop: { position: 'absolute' },
  minTarget: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
