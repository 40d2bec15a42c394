/*
 * Lets the user add and remove photos and choose the cover, without holding the selection itself:
 * `photos` comes in, and changes go out through `onChange`. Picked photos arrive in stages, first
 * as entries and later as ready images, or they turn out to be unreadable.
 */
import type { Dispatch, SetStateAction } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/localisation/useTranslation';
import { AddMediaBar } from '@/ui/images/AddMediaBar';
import { EditableImagesList } from '@/ui/images/EditableImagesList';
import { useImagePickers } from '@/ui/images/useImagePickers';
import { EmptyMessage } from '@/ui/lists/EmptyMessage';

import { stepPaddingHorizontal } from '../../forms/stepStyles';
import { type PhotoSelection, withImages, withoutImage, withReady } from '../PhotoSelection';

type Props = {
  photos: PhotoSelection;
  /**
   * It must accept an updater function as well as a value, as a `useState` setter does, because
   * the picker callbacks pass functions.
   */
  onChange: Dispatch<SetStateAction<PhotoSelection>>;
  /** It chooses the text for an empty list. */
  fromEdit?: boolean;
};

export const ItemPhotosSelection = ({ photos, onChange, fromEdit = false }: Props) => {
  const { t } = useTranslation();
  // These callbacks may run long after the pick, when the `photos` of this render are out of date.
  // So they change the current selection; built on `photos`, the result would bring back what was
  // removed in the meantime.
  const { takePhoto, choosePhotos } = useImagePickers(photos.images, {
    onPick: (picked) => onChange((current) => withImages(current, picked)),
    onReady: (image) => onChange((current) => withReady(current, image)),
    // If the unreadable photo was the cover, the first remaining one takes over.
    onUnreadable: (photo) => onChange((current) => withoutImage(current, photo)),
  });

  return (
    <>
      <AddMediaBar
        onPress={choosePhotos}
        onGalleryButtonPress={choosePhotos}
        onCameraButtonPress={takePhoto}
      />
      {photos.images.length === 0 ? (
        <EmptyMessage
          icon="image"
          message={t(fromEdit ? 'edit_photos_empty_text' : 'new_item_add_photos_optional_step')}
          style={styles.empty}
        />
      ) : (
        <View style={[stepPaddingHorizontal, styles.list]}>
          <EditableImagesList
            images={photos.images}
            selectedCover={photos.cover}
            showSelectCoverButton
            onSelectCoverPress={(cover) => onChange({ ...photos, cover })}
            onDeletePress={(image) => onChange(withoutImage(photos, image))}
          />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  empty: { flex: 1, paddingVertical: 48 },
  list: { paddingTop: 20 },
});
