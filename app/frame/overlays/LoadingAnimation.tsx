import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { nativeDriver } from '@/ui/animation/nativeDriver';

const DOTS = [0, 1, 2];
const ROUND = 1200;
/** This is the fraction of a cycle between one dot's jump and the next dot's. */
const STEP = 0.15;
const JUMP = 0.4;

/** Renders three dots that jump in turn. */
export const LoadingAnimation = () => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: ROUND, easing: Easing.linear, ...nativeDriver }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress]);

  return (
    <View style={styles.row}>
      {DOTS.map((dot) => {
        const start = dot * STEP;
        const translateY = progress.interpolate({
          inputRange: [start, start + JUMP / 2, start + JUMP],
          outputRange: [0, -12, 0],
          extrapolate: 'clamp',
        });
        return <Animated.View key={dot} style={[styles.dot, { transform: [{ translateY }] }]} />;
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: nativeColor('brand') },
});
