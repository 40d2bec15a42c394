/*
 * Holds one animated offset that runs from `distance` to 0, so the content ends at its normal
 * place in the layout.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { nativeDriver } from '@/ui/animation/nativeDriver';

/** Raises its content from below when it mounts. */
export const SlidingIn = ({ distance, children }: { distance: number; children: ReactNode }) => {
  // The value is created once, so a `distance` that changes later neither moves the content nor
  // restarts the slide.
  const [translateY] = useState(() => new Animated.Value(distance));
  useEffect(() => {
    const animation = Animated.timing(translateY, {
      toValue: 0,
      duration: 280,
      easing: Easing.out(Easing.cubic),
      ...nativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [translateY]);
  return <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>;
};
