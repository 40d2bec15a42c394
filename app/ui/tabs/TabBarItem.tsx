import type { Ref } from 'react';
import { type LayoutChangeEvent, StyleSheet, type View } from 'react-native';

import { itemInformationHorizontalMargin } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';

import { disabledStyle } from '../buttons/disabledStyle';
import { Touchable } from '../buttons/Touchable';
import type { KeyPress } from '../forms/KeyPress';
import { Typography } from '../text/Typography';

type Props = {
  ref?: Ref<View>;
  label: string;
  active?: boolean;
  onPress?: () => void;
  /** Fixed tabs share the width of the bar. */
  isFixedTab?: boolean;
  isCompact?: boolean;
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
  isCompact = false,
  width,
  onKeyDown,
  ...props
}: Props) => {
  const activeColor = isFixedTab ? 'primary' : 'brand';
  return (
    <Touchable
      {...props}
      {...{ onKeyDown }}
      role="tab"
      aria-selected={active}
      activeOpacity={1}
      hitSlop={null}
      style={[
        styles.tab,
        isFixedTab ? { width: `${width}%` } : isCompact ? styles.compact : styles.scrolling,
        active && [styles.active, { borderColor: nativeColor(activeColor) }],
        props.disabled && disabledStyle,
      ]}
    >
      <Typography
        variant="callout"
        color={active ? activeColor : 'primary'}
        align="center"
        numberOfLines={1}
        style={isCompact && styles.compactLabel}
      >
        {label}
      </Typography>
    </Touchable>
  );
};

const UNDERLINE_HEIGHT = 2;

const styles = StyleSheet.create({
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: itemInformationHorizontalMargin,
  },
  scrolling: { minWidth: 92 },
  compact: { flexGrow: 1, paddingHorizontal: 6 },
  compactLabel: { letterSpacing: 0 },
  /** The top padding offsets the underline, so the label does not shift. */
  active: { borderBottomWidth: UNDERLINE_HEIGHT, paddingTop: UNDERLINE_HEIGHT },
});
