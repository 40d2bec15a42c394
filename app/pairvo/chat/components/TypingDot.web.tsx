import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { TypingDotProps } from './TypingDot';
import { HOP_HEIGHT, HOP_RISE, LOOP_DURATION } from './typingHop';

/** In a browser `Animated` would render and paint in every frame, just when the message is about to arrive. */
export const TypingDot = ({ peak, style }: TypingDotProps) => (
  <View
    style={[
      style,
      styles.hop,
      { animationDelay: `${Math.round((peak - HOP_RISE) * LOOP_DURATION)}ms` } as ViewStyle,
    ]}
  />
);

const styles = StyleSheet.create({
  hop: {
    animationKeyframes: [
      {
        [`${100 * HOP_RISE}%`]: { transform: `translateY(${-HOP_HEIGHT}px)` },
        [`${200 * HOP_RISE}%`]: { transform: 'translateY(0)' },
      },
    ],
    animationDuration: `${LOOP_DURATION}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
