import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

type Props = {
  count: number;
  current: number;
  /** White dots would vanish on a gallery's white fade, so they are dark there. */
  background: 'image' | 'fade';
};

export const PageDots = ({ count, current, background }: Props) => {
  const look = LOOKS[background];
  return (
    <View aria-hidden style={styles.dots}>
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dot, look.dot, index === current && look.current]} />
      ))}
    </View>
  );
};

const LOOKS = {
  image: StyleSheet.create({
    // The shadow keeps a white dot visible on a white image.
    dot: {
      borderWidth: 1,
      borderColor: 'white',
      backgroundColor: 'white',
      boxShadow: '0 0 2px rgba(0, 0, 0, 0.5)',
    },
    current: { backgroundColor: 'transparent' },
  }),
  fade: StyleSheet.create({
    dot: { backgroundColor: nativeColor('grey-dark') },
    current: { width: 16, backgroundColor: nativeColor('brand') },
  }),
};

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    right: 0,
    bottom: 33,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
