/*
 * Draws a row's leading picture in a grey circle. A string that `isImageURL` accepts is loaded as
 * a remote picture, and any other string goes to `Icon` as an icon name.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Icon } from '../icons/Icon';
import { isImageURL } from '../icons/iconExists';
import { RemoteImage } from '../images/RemoteImage';

/** The image is decorative, because the title beside it names the row. */
export const CellImage = ({ image }: { image: string }) => (
  <View style={styles.circle}>
    {isImageURL(image) ? (
      <RemoteImage accessibilityLabel="" source={image} contentFit="cover" style={styles.image} />
    ) : (
      <Icon icon={image} size={18} tintColor="brand" />
    )}
  </View>
);

/**
 * The radius is half of the 40-point side, and the hidden overflow cuts the square picture to that
 * round shape.
 */
const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    marginRight: 15,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: nativeColor('grey-extra-light'),
  },
  image: { width: 40, height: 40 },
});
