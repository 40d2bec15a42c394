/*
 * Draws a small circular or pill-shaped button with an icon and optional text. `Touchable` handles
 * the presses and carries the shape, and a separate translucent view fills it behind the content.
 * Colour and opacity belong to that view alone, so the icon and text stay opaque until the button
 * is pressed.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ColorName } from '@/core/theme/palette';

import { Icon, type IconProps } from '../icons/Icon';
import { Typography } from '../text/Typography';
import { Touchable } from './Touchable';

type Props = {
  icon: IconProps['icon'];
  type?: 'circle' | 'pill';
  /** The size is the circle's diameter; a pill ignores it. */
  size?: number;
  iconSize?: number;
  /** The icon keeps its own colours when this is omitted. */
  iconColor?: ColorName;
  onPress?: () => void;
  tabIndex?: 0 | -1;
  containerStyle?: StyleProp<ViewStyle>;
} & ({ text: string; accessibilityLabel?: string } | { text?: undefined; accessibilityLabel: string });

/** This button is meant to sit on an image, which shows through its translucent white surface. */
export const RoundButton = ({
  icon,
  type = 'circle',
  size = 39,
  iconSize = 16,
  iconColor,
  text,
  accessibilityLabel,
  onPress,
  tabIndex,
  containerStyle,
}: Props) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    activeOpacity={0.6}
    hitSlop={SLOP}
    onPress={onPress}
    tabIndex={tabIndex}
    style={[
      styles.button,
      type === 'pill' ? styles.pill : [styles.circle, { width: size, height: size, borderRadius: size / 2 }],
      containerStyle,
    ]}
  >
    <View style={styles.surface} />
    <Icon icon={icon} size={iconSize} tintColor={iconColor} />
    {text && (
      <Typography variant="loading-label" color="grey-extra-dark-3" style={styles.text}>
        {text}
      </Typography>
    )}
  </Touchable>
);

/**
 * The slop enlarges the touch target without changing the layout: a 39-point circle reacts within
 * 59 by 59 points, and a 26-point-high pill within a height of 46.
 */
const SLOP = { top: 10, right: 10, bottom: 10, left: 10 };

/**
 * `surface` has to be rendered before the icon and text, or it would cover them. Its radius of
 * 19.5 is half the default size of 39.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', marginBottom: 5 },
  circle: { justifyContent: 'center' },
  pill: { height: 26, borderRadius: 10, paddingHorizontal: 18, justifyContent: 'space-between' },
  surface: {
    ...StyleSheet.absoluteFill,
    borderRadius: 19.5,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  text: { marginLeft: 5 },
});
