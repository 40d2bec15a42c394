/*
 * Lists picked and uploaded images below one another, with optional buttons on top of each for
 * removing it or making it the cover. The component keeps no state: a press only hands the image
 * to the parent's callback, and the list changes once the parent passes new `images` or a new
 * `selectedCover`.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';

import { IconButton } from '../icons/IconButton';
import type { ImagePlace } from './ChosenImage';
import { ChosenImageView } from './ChosenImageView';

/**
 * All props are optional. Without a callback its button still appears but a press does nothing, so
 * hiding a button takes `disableDeleteButton` or leaving out `showSelectCoverButton`.
 */
type Props = {
  images?: readonly ImagePlace[];
  disableDeleteButton?: boolean;
  onDeletePress?: (image: ImagePlace) => void;
  /** Each image gets a radio button that makes it the cover. */
  showSelectCoverButton?: boolean;
  onSelectCoverPress?: (image: ImagePlace) => void;
  selectedCover?: ImagePlace | null;
};

/** This full-width list has no scroll view of its own, so it scrolls with the screen. */
export const EditableImagesList = ({
  images = [],
  disableDeleteButton = false,
  onDeletePress,
  showSelectCoverButton = false,
  onSelectCoverPress,
  selectedCover,
}: Props) => {
  const { t } = useTranslation();
  return (
    <View style={styles.list}>
      {images.map((image) => {
        // The cover is matched by `id` and not by reference, so the mark survives when the parent
        // replaces an image object with another that has the same `id`. With a `selectedCover` of
        // null or undefined, the left side is undefined and no image that has an `id` is marked.
        // The `id` is also the React key below, so it has to be unique within the list.
        const isCover = selectedCover?.id === image.id;
        return (
          <View key={image.id}>
            <View style={styles.image}>
              <ChosenImageView image={image} />
            </View>
            {showSelectCoverButton && (
              <IconButton
                icon={isCover ? 'circle-filled' : 'circle'}
                size={26}
                color="primary"
                role="radio"
                aria-checked={isCover}
                accessibilityLabel={t('accessibility_cover_photo')}
                onPress={() => onSelectCoverPress?.(image)}
                style={[styles.button, styles.cover]}
              />
            )}
            {!disableDeleteButton && (
              <IconButton
                icon="white-cross-filled-with-shadow"
                size={24}
                accessibilityLabel={t('accessibility_remove_photo')}
                onPress={() => onDeletePress?.(image)}
                style={[styles.button, styles.delete]}
              />
            )}
          </View>
        );
      })}
    </View>
  );
};

/**
 * The ratio makes an image 0.685 times as high as it is wide, for example 274 for a width of 400.
 * The figures of `cover` depend on its icon size of 26: the padding of 2 on each side gives 30,
 * and a radius of 15 makes that a circle. The margin of -2 offsets the padding, so the icon itself
 * still starts 10 from the edges, level with the delete button.
 */
const styles = StyleSheet.create({
  list: { gap: 8, marginVertical: 16 },
  image: { width: '100%', aspectRatio: 1 / 0.685 },
  button: { position: 'absolute', top: 10 },
  // A white ring keeps the button visible on a photo of any colour.
  cover: { left: 10, margin: -2, padding: 2, borderRadius: 15, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  delete: { right: 10 },
});
