import type { Ref } from 'react';
import { type LayoutChangeEvent, StyleSheet, type View } from 'react-native';

import { itemInformationHorizontalMargin, width as screenWidth } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';

import { disabledStyle } from '../buttons/disabledStyle';
import type { KeyPress } from '../buttons/KeyPress';
import { Touchable } from '../buttons/Touchable';
import { Typography } from '../text/Typography';

/**
 * How the tabs of a scrolling bar are spaced. `spread` tabs fill the bar, and move close together before any leaves the
 * screen. `packed` tabs are as close, but stay where they are when another is added after them.
 */
export type TabSpacing = 'roomy' | 'spread' | 'packed';

type Props = {
  ref?: Ref<View>;
  label: string;
  active?: boolean;
  onPress?: () => void;
  /** Fixed tabs share the width of the bar. */
  isFixedTab?: boolean;
  spacing: TabSpacing;
  /** Only a fixed tab uses this width, which is a percentage of the bar's. */
  width: number;
  disabled?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  onKeyDown?: (press: KeyPress) => void;
};

export const TabBarItem = ({
  label,
  active = false,
  isFixedTab = false,
  spacing,
  width,
  ...props
}: Props) => {
  const activeColor = isFixedTab ? 'primary' : 'brand';
  return (
    <Touchable
      {...props}
      role="tab"
      aria-selected={active}
      activeOpacity={1}
      hitSlop={null}
      style={[
        styles.tab,
        isFixedTab ? { width: `${width}%` } : spacingStyles[spacing],
        active && [styles.active, { borderColor: nativeColor(activeColor) }],
        props.disabled && disabledStyle,
      ]}
    >
      <Typography
        variant="callout"
        color={active ? activeColor : 'primary'}
        align="center"
        numberOfLines={1}
        style={spacing !== 'roomy' && styles.compactLabel}
      >
        {label}
      </Typography>
    </Touchable>
  );
};

const UNDERLINE_HEIGHT = 2;

/** Four tabs only fit on a narrower phone with the least padding. */
const NARROW_WIDTH = 360;

const spacingStyles = StyleSheet.create({
  roomy: { minWidth: 92 },
  spread: { flexGrow: 1, paddingHorizontal: 6 },
  packed: { paddingHorizontal: screenWidth < NARROW_WIDTH ? 6 : 11 },
});

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: itemInformationHorizontalMargin,
  },
  compactLabel: { letterSpacing: 0 },
  /** The top padding offsets the underline, so the label does not shift. */
  active: { borderBottomWidth: UNDERLINE_HEIGHT, paddingTop: UNDERLINE_HEIGHT },
});
