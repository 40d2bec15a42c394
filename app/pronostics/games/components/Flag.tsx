/*
 * Centres a round remote image in a larger circle. The two sizes are independent, and half their
 * difference is the space around the image: a ring of 40 and an image of 36 leave 2. As ringStyle
 * is applied last, it can override the ring's own styles.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';
import { RemoteImage } from '@/ui/images/RemoteImage';

type Props = { imageURL?: string; size: number; ringSize: number; ringStyle?: StyleProp<ViewStyle> };

/** Shows a participant's flag as a disc, inside a ring that the caller styles. */
export const Flag = ({ imageURL, size, ringSize, ringStyle }: Props) => (
  <View style={[styles.ring, circle(ringSize), ringStyle]}>
    <RemoteImage
      source={imageURL}
      contentFit="cover"
      accessibilityLabel=""
      style={[styles.image, circle(size)]}
    />
  </View>
);

/**
 * A radius of half the side turns the square into a disc: 30 gives 15.
 */
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center' },
  image: { backgroundColor: nativeColor('grey-extra-light') },
});
