import { StyleSheet, View } from 'react-native';

import { width } from '@/core/edition/layoutConstants';
import { nativeColor } from '@/core/theme/currentTheme';

type Props = {
  count: number;
  current: number;
  /** White dots would vanish on a gallery's white fade, so they are dark there. */
  background: 'image' | 'fade';
};

const SIZE = 6;
/** From one dot to the next. */
const STEP = 2 * SIZE;
const MARGIN = 16;

/** A row that is wider than the screen moves along with the current dot. */
export const PageDots = ({ count, current, background }: Props) => {
  const look = LOOKS[background];
  const overflow = Math.max(count * STEP - (width - 2 * MARGIN), 0) / 2;
  const toCentre = ((count - 1) / 2 - current) * STEP;
  const translateX = Math.min(Math.max(toCentre, -overflow), overflow);
  return (
    <View aria-hidden style={[styles.dots, { transform: [{ translateX }] }]}>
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
    gap: STEP - SIZE,
    pointerEvents: 'none',
  },
  dot: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
