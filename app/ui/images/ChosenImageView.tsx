/*
 * Shows one entry of an image list, whichever stage it has reached. `isPending` picks the branch
 * and also narrows the type, so `urlOfImage` is only called with an image that has a URL.
 */
import { StyleSheet, View } from 'react-native';

import { nativeColor } from '@/core/theme/currentTheme';

import { Spinner } from '../loading/Spinner';
import { type ImagePlace, isPending, urlOfImage } from './ChosenImage';
import { RemoteImage } from './RemoteImage';

/** Fills its parent, and shows a spinner until the image is ready. */
export const ChosenImageView = ({ image }: { image: ImagePlace }) =>
  isPending(image) ? (
    <View style={[styles.image, styles.pending]}>
      <Spinner />
    </View>
  ) : (
    <RemoteImage source={urlOfImage(image)} accessibilityLabel="" style={styles.image} />
  );

/**
 * The percentages need a parent with a definite size. `pending` is layered on `image`, so the
 * spinner is centred in a grey box of the same size as the photo that replaces it.
 */
const styles = StyleSheet.create({
  image: { width: '100%', height: '100%', backgroundColor: nativeColor('grey-light') },
  pending: { alignItems: 'center', justifyContent: 'center' },
});
