import { StyleSheet, View } from 'react-native';

/** The current page is shown as a ring among the dots. */
export const PageDots = ({ count, current }: { count: number; current: number }) => (
  <View aria-hidden style={styles.dots}>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.dot, index === current && styles.current]} />
    ))}
  </View>
);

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
  dot: {
    width: 6,
    height: 6,
    borderRadius: 3,
    borderWidth: 1,
    borderColor: 'white',
    backgroundColor: 'white',
    // The shadow keeps a white dot visible on a white image.
    boxShadow: '0 0 2px rgba(0, 0, 0, 0.5)',
  },
  current: { backgroundColor: 'transparent' },
});
