/*
 * Lays out the chosen images in a row that scrolls sideways, each with an optional delete button
 * over its corner. The strip keeps no list of its own: a press hands the image to `onDeletePress`,
 * and the thumbnail goes away only when the parent passes a new `images`.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { IconButton } from '../icons/IconButton';
import type { ImagePlace } from './ChosenImage';
import { ChosenImageView } from './ChosenImageView';

type Props = {
  images?: readonly ImagePlace[];
  disableDeleteButton?: boolean;
  onDeletePress?: (image: ImagePlace) => void;
};

/** The strip shows the selected images as a horizontal row of thumbnails. */
export const SelectedImagesStrip = ({ images = [], disableDeleteButton = false, onDeletePress }: Props) => {
  const { t } = useTranslation();
  // A thumbnail is a fifth of the window's width, rounded to whole points: 390 gives 78, and 393
  // gives 79. The hook renders the strip again when the window changes size.
  const side = Math.round(useWindowDimensions().width / 5);
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.images}
    >
      {images.map((image) => (
        <View key={image.id} style={styles.image}>
          <View style={{ width: side, height: side }}>
            <ChosenImageView image={image} />
          </View>
          {!disableDeleteButton && (
            <IconButton
              icon="white-cross-filled-with-shadow"
              size={18}
              accessibilityLabel={t('accessibility_remove_photo')}
              onPress={() => onDeletePress?.(image)}
              style={styles.delete}
            />
          )}
        </View>
      ))}
    </ScrollView>
  );
};

/**
 * Without `flexGrow: 0` the scroll view would take up the spare height of a column.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginTop: 12 },
  images: { paddingHorizontal: 12 },
  image: { marginHorizontal: 4 },
  delete: { position: 'absolute', top: 5, right: 5 },
});
