/*
 * Draws an underline below its children, which a parent moves in and out through the `animateIn`
 * and `animateOut` handle on the ref. Both shift the same horizontal offset, and the container
 * clips whatever lies outside it. Colour changes run on a separate value, so a fade and a slide do
 * not disturb each other.
 */
import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import type { ColorName } from '@/core/theme/palette';

import { delayForAnimationOrder } from '../../animation/animateComponent';
import { nativeDriver } from '../../animation/nativeDriver';
import type { AnimatedComponent } from '../../animation/useAnimations';

type Props = {
  ref?: Ref<AnimatedComponent>;
  /** The children are rendered above the line. */
  children?: ReactNode;
  /**
   * This is the line's length and also the distance it travels on the way out.
   */
  width?: number;
  height?: number;
  color?: ColorName;
  styles?: StyleProp<ViewStyle>;
  /** Both durations are in milliseconds. */
  animationInDuration?: number;
  animationOutDuration?: number;
  /**
   * The order delays only `animateIn`, while `animateOut` starts at once.
   */
  animationOrder?: number;
};

/**
 * The promise also resolves when the animation is interrupted, so a caller that awaits it does not
 * hang.
 */
const run = (value: Animated.Value, toValue: number, duration: number | undefined, delay = 0) =>
  new Promise<void>((resolve) => {
    Animated.timing(value, { toValue, duration, delay, ...nativeDriver }).start(() => resolve());
  });

/** The new colour fades in over the old one, because opacity can be animated on the native driver. */
const useColorFade = (color: ColorName) => {
  const [progress] = useState(() => new Animated.Value(1));
  const [colors, setColors] = useState({ previous: color, current: color });
  // Setting state while rendering makes React render again before anything is painted, and the
  // condition ends the loop. After a change from A to B to C, the pair is B and C.
  if (colors.current !== color) setColors({ previous: colors.current, current: color });

  useLayoutEffect(() => {
    // On mount both colours are equal and `progress` is already 1, so there is nothing to fade.
    if (colors.previous === colors.current) return;
    // A layout effect runs before the paint, so the new colour is still transparent in the first
    // frame that contains it.
    progress.setValue(0);
    const fade = Animated.timing(progress, { toValue: 1, delay: 50, duration: 200, ...nativeDriver });
    fade.start();
    return () => fade.stop();
  }, [colors, progress]);

  return { ...colors, progress };
};

/** A field's underline slides in from the middle, slides out to the right, and cross-fades between colours. */
export const AnimatedBottomLine = ({
  ref,
  children,
  width = 0,
  height = 1,
  color = 'primary',
  styles: containerStyle,
  animationInDuration = 200,
  animationOutDuration,
  animationOrder,
}: Props) => {
  // With a width of 300 the line starts at 150, slides in to 0 and leaves at 300. The start is
  // read once, so a later width does not move a resting line.
  const [offset] = useState(() => new Animated.Value(width / 2));
  const { previous, current, progress } = useColorFade(color);

  useImperativeHandle(
    ref,
    () => ({
      animateIn: () => run(offset, 0, animationInDuration, delayForAnimationOrder(animationOrder)),
      animateOut: () => run(offset, width, animationOutDuration),
    }),
    [offset, width, animationInDuration, animationOutDuration, animationOrder],
  );

  return (
    <View style={[styles.container, containerStyle]}>
      {children}
      <Animated.View
        style={[
          styles.line,
          { width, height, backgroundColor: nativeColor(previous), transform: [{ translateX: offset }] },
        ]}
      >
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: nativeColor(current), opacity: progress }]}
        />
      </Animated.View>
    </View>
  );
};

/**
 * The line lies over the bottom edge of the children and must let presses through to them.
 */
const styles = StyleSheet.create({
  container: { position: 'relative', overflow: 'hidden' },
  line: { position: 'absolute', bottom: 0, left: 0, pointerEvents: 'none' },
});
