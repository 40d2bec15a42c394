/*
 * Draws an on/off switch, optionally with a label that can contain a link. The component is
 * controlled: a press only passes the opposite of `value` to `onValueChange`, and the knob, colour
 * and icon change once the parent passes the new `value` back. The knob's travel and the track's
 * width both derive from `circleSize` and the constants below, so they must change together or the
 * knob will miss the end of its track.
 */
import { type Ref, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { AnimatableView } from '../../animation/AnimatableView';
import { nativeDriver } from '../../animation/nativeDriver';
import type { AnimatedComponent } from '../../animation/useAnimations';
import { useOwnCoordinator } from '../../animation/useOwnCoordinator';
import { disabledStyle } from '../../buttons/disabledStyle';
import { Touchable } from '../../buttons/Touchable';
import { Icon } from '../../icons/Icon';
import { TextWithLink } from './TextWithLink';

/** A switch without a visible label needs one for screen readers. */
type Name =
  { label: string; accessibilityLabel?: undefined } | { label?: undefined; accessibilityLabel: string };

/**
 * A label without `labelLink` is shown as it is, so a "{0}" in it stays visible.
 */
type Props = Name & {
  ref?: Ref<AnimatedComponent>;
  value: boolean;
  onValueChange?: (value: boolean) => void;
  /** This link text replaces each "{0}" in the label. */
  labelLink?: string;
  onLabelLinkPress?: () => void;
  iconSize?: number;
  /** The size is the knob's diameter. */
  circleSize?: number;
  /** The switch ignores presses and is dimmed. */
  disabled?: boolean;
  /** The switch ignores presses but keeps its colours, which avoids a flicker during a short request. */
  locked?: boolean;
};

const innerCircleStyleBorderWidth = 1.5;
const trackBorderWidth = 1.2;
/** These are the gaps between the knob and the ends of its track. */
const switchLeftPx = 3;
/**
 * This gap is also the track's vertical padding, so a knob of 24 gives a height of 24 + 2 × 2.3 +
 * 2 × 1.2 = 31.
 */
const switchRightPx = 2.3;
const switchWidthMultiplier = 1.5;

const useKnobPosition = (isOn: boolean, distance: number) => {
  // The lazy initial state creates the value once, already at the right end, so a switch that
  // starts on doesn't slide there when it mounts.
  const [position] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffect(() => {
    Animated.timing(position, { toValue: isOn ? 1 : 0, duration: 120, ...nativeDriver }).start();
  }, [position, isOn]);
  // The animated value stays between 0 and 1 and is scaled here, so a new `distance` applies on
  // the next render without another animation.
  return {
    transform: [{ translateX: position.interpolate({ inputRange: [0, 1], outputRange: [0, distance] }) }],
  };
};

export const FormSwitch = ({
  ref,
  value,
  onValueChange,
  label,
  labelLink,
  onLabelLinkPress,
  iconSize = 16,
  circleSize = 24,
  disabled = false,
  locked = false,
  accessibilityLabel = label?.replaceAll('{0}', labelLink ?? '{0}'),
}: Props) => {
  const addComponent = useOwnCoordinator(ref);
  // A knob of 24 travels 24 × (1.5 - 1) = 12.
  const knobPosition = useKnobPosition(value, circleSize * (switchWidthMultiplier - 1));

  // Both flags block presses, but only `disabled` adds the dimmed style below.
  const isInert = disabled || locked;
  const color = nativeColor(value ? 'brand' : 'grey-dark');
  // React Native counts borders and padding as part of the width. With a knob of 24 the track is
  // 36 + 3 + 2.3 + 2.4 = 43.7 wide, which leaves 36 inside: the knob plus its travel of 12.
  const trackWidth = circleSize * switchWidthMultiplier + switchLeftPx + switchRightPx + 2 * trackBorderWidth;
  const circle = { width: circleSize, height: circleSize, borderRadius: circleSize / 2 };

  return (
    <View style={[styles.row, label !== undefined && styles.rowWithLabel]}>
      {label !== undefined && (
        <TextWithLink
          ref={addComponent}
          animationOrder={0}
          variant="footnote"
          template={label}
          link={labelLink}
          onLinkPress={onLabelLinkPress}
          style={styles.label}
        />
      )}
      <AnimatableView ref={addComponent}>
        <Touchable
          role="switch"
          accessibilityLabel={accessibilityLabel}
          aria-checked={value}
          disabled={isInert}
          onPress={() => onValueChange?.(!value)}
          activeOpacity={1}
          style={[styles.track, { width: trackWidth, borderColor: color }, disabled && disabledStyle]}
        >
          <Animated.View
            style={[styles.knob, circle, { backgroundColor: color, borderColor: color }, knobPosition]}
          >
            <Icon icon={value ? 'check-thick' : 'cross-thick'} size={iconSize} tintColor="onPrimary" />
          </Animated.View>
        </Touchable>
      </AnimatableView>
    </View>
  );
};

/**
 * The track's radius of 25 keeps its ends fully round up to a height of 50, that is, a
 * `circleSize` of 43.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rowWithLabel: { marginTop: 20 },
  label: { flex: 1, marginRight: 20 },
  track: {
    paddingVertical: switchRightPx,
    paddingLeft: switchLeftPx,
    paddingRight: switchRightPx,
    borderWidth: trackBorderWidth,
    borderRadius: 25,
    backgroundColor: nativeColor('onPrimary'),
  },
  knob: { alignItems: 'center', justifyContent: 'center', borderWidth: innerCircleStyleBorderWidth },
});
