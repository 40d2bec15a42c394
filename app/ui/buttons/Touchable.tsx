import { type ReactNode, type Ref } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { hideFocusFrames } from '@/platform/hideFocusFrames';
import { ignoreBlindKeys } from '@/platform/ignoreBlindKeys';
import { ignoreBlindPresses } from '@/platform/ignoreBlindPresses';
import { keepFocusOnDisabledButtons } from '@/platform/keepFocusOnDisabledButtons';

import type { KeyPress } from './KeyPress';

ignoreBlindKeys();
keepFocusOnDisabledButtons();
hideFocusFrames();

export type TouchableProps = Omit<PressableProps, 'style' | 'children' | 'hitSlop'> & {
  ref?: Ref<View>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The content takes this opacity while it is pressed. */
  activeOpacity?: number;
  /** The background takes this colour while it is pressed. */
  underlayColor?: string;
  /**
   * The touch target extends this far beyond the edges, and is always at least 44 by 44 points. `null` limits it to the
   * visible bounds, which saves a view in elements that are large anyway, such as rows.
   */
  hitSlop?: Insets | null;
  /**
   * Quick presses in one place all count only if they do the same thing, as on one control that still says the same.
   * Several controls do if they share a purpose, such as Back.
   */
  purpose?: string;
  onKeyDown?: (press: KeyPress) => void;
};

/**
 * Pressable's own `hitSlop` has no effect on the web. `collapsable` is off because React Native would flatten the empty
 * view, which then receives no touches.
 */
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

/** A browser's quick tap would end before it is painted. Phones show every press for this long by themselves. */
const lastingPress = Platform.OS === 'web' && { delayPressOut: 130 };

const PRESSED_WITH_SPACE = /^(checkbox|radio|switch|tab)$/;

/** Every pressable element of the kit builds on this, so all share one minimum touch target and focus ring. */
export const Touchable = ({
  children,
  style,
  activeOpacity = 0.2,
  underlayColor,
  hitSlop,
  role = 'button',
  purpose,
  onKeyDown,
  ...props
}: TouchableProps) => {
  const handlePress = props.onPress && ignoreBlindPresses(props.onPress, { purpose, ...props });

  // React Native Web presses only buttons with the space bar.
  const handleKey = (press: KeyPress & GestureResponderEvent) => {
    if (press.key !== ' ' || !PRESSED_WITH_SPACE.test(role)) return onKeyDown?.(press);
    press.preventDefault();
    if (!props.disabled) handlePress?.(press);
  };

  return (
    <Pressable
      role={role}
      // Pressable would change this along with `disabled`, and the browser would drop the focus at once.
      tabIndex={role === 'button' ? 0 : undefined}
      {...lastingPress}
      {...props}
      onPress={handlePress}
      {...{ onKeyDown: handleKey }}
      style={({ pressed }) => [
        styles.touchable,
        hitSlop === null && styles.row,
        style,
        pressed && [styles.pressed, { opacity: activeOpacity }],
        pressed && underlayColor !== undefined && { backgroundColor: underlayColor },
      ]}
    >
      <TouchArea hitSlop={hitSlop} />
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  /** The offset keeps the browser's focus ring visible on a fill of any colour. */
  touchable: { outlineOffset: 2, transitionProperty: 'opacity', transitionDuration: '150ms' } as ViewStyle,
  /** A press shows at once, and only fades when it ends. */
  pressed: { transitionDuration: '0ms' } as ViewStyle,
  /** The focus ring is inset, because a list would clip it at its edges. */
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
