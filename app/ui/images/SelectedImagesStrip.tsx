import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { IconButton } from '../icons/IconButton';
import { type ChosenImage, urlOfImage } from './ChosenImage';

type Props = {
  images?: readonly ChosenImage[];
  disableDeleteButton?: boolean;
  onDeletePress?: (image: ChosenImage) => void;
};

/** The strip shows the selected images as a horizontal row of thumbnails. */
export const SelectedImagesStrip = ({ images = [], disableDeleteButton = false, onDeletePress }: Props) => {
  const { t } = useTranslation();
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
          <Image source={{ uri: urlOfImage(image) }} style={{ width: side, height: side }} />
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

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginTop: 12 },
  images: { paddingHorizontal: 12 },
  image: { marginHorizontal: 4 },
  delete: { position: 'absolute', top: 5, right: 5 },
});
