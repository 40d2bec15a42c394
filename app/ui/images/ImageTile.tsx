/*
 * Draws one cropped image of a grid, with an optional "+N" overlay, and makes it a button only if
 * it has something to do. The same content goes into either a `Touchable` or a plain `View`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { Touchable } from '../buttons/Touchable';
import { Typography } from '../text/Typography';
import { RemoteImage } from './RemoteImage';
import type { ImageSource } from './thumbnailSource';

type Props = {
  source: ImageSource;
  /** This is the image's position among all images, counted from 1. */
  number: number;
  count: number;
  /** A count above 0 is overlaid on the image as "+N". */
  hiddenCount: number;
  onPress?: () => void;
  /**
   * The style has to give the tile its size, because the image and the overlay are positioned
   * absolutely and add none.
   */
  style: StyleProp<ViewStyle>;
};

export const ImageTile = ({ source, number, count, hiddenCount, onPress, style }: Props) => {
  const { t } = useTranslation();
  // The name goes to one element only: the button if there is an `onPress`, otherwise the image.
  // That way a screen reader does not meet it twice.
  const name = t('accessibility_photo', { number, count });
  const content = (
    <>
      <RemoteImage
        source={source}
        contentFit="cover"
        accessibilityLabel={onPress ? '' : name}
        style={StyleSheet.absoluteFill}
      />
      {hiddenCount > 0 && (
        <View style={styles.overlay}>
          <Typography variant="headline" color="onPrimary">{`+${hiddenCount}`}</Typography>
        </View>
      )}
    </>
  );
  // Without a handler there is no `Touchable`, so the tile is not announced as a button that does
  // nothing.
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Touchable accessibilityLabel={name} onPress={onPress} hitSlop={null} style={style}>
      {content}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
