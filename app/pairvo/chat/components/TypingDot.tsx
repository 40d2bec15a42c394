/*
 * Moves one dot up and down by looping a linear value from 0 to 1 and mapping it to a height.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

import { nativeDriver } from '@/ui/animation/nativeDriver';

import { HOP_HEIGHT, HOP_RISE, LOOP_DURATION } from './typingHop';

export type TypingDotProps = {
  /** The dot is at its highest at this fraction of the loop. */
  peak: number;
  style: StyleProp<ViewStyle>;
};

export const TypingDot = ({ peak, style }: TypingDotProps) => {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const settings = { toValue: 1, duration: LOOP_DURATION, easing: Easing.linear, ...nativeDriver };
    const loop = Animated.loop(Animated.timing(progress, settings));
    loop.start();
    return () => loop.stop();
  }, [progress]);

  // With a peak of 0.35 the dot leaves its place at 0.15, or 180 ms, is highest at 420 ms and
  // lands at 660 ms. Clamping keeps it at rest outside that span.
  const translateY = progress.interpolate({
    inputRange: [peak - HOP_RISE, peak, peak + HOP_RISE],
    outputRange: [0, -HOP_HEIGHT, 0],
    extrapolate: 'clamp',
  });
  return <Animated.View style={[style, { transform: [{ translateY }] }]} />;
};
