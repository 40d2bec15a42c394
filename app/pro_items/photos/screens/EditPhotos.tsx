import { useState } from 'react';

import type { Item } from '@/catalogue/items/Item';
import { Image } from '@/core/media/Image';
import { useEdits } from '@/core/react/useEdits';
import { useBaseScreen } from '@/screen/useBaseScreen';
import type { ImagePlace } from '@/ui/images/ChosenImage';

import { modalEditorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { useCreatedItem } from '../../myItems/useCreatedItem';
import { ItemPhotosSelection } from '../components/ItemPhotosSelection';
import {
  arePhotosReady,
  mergePhotos,
  type PhotoSelection,
  photosForm,
  storedPhotos,
} from '../PhotoSelection';

export const EditPhotos = () => {
  const item = useCreatedItem(useBaseScreen<'editPhotos'>().navigationParams.itemID);
  return item && <Editor item={item} />;
};

EditPhotos.navigationOptions = modalEditorOptions('photos_title');

const Editor = ({ item }: { item: Item }) => {
  /** The server may have stored the new ones among these photos, also when the responses to their saves were lost. */
  const [sent, setSent] = useState<readonly ImagePlace[]>([]);
  const photos = useEdits<PhotoSelection>(storedPhotos(item), (base, edited, latest) =>
    mergePhotos(base, edited, latest, sent),
  );

  useItemEditor({
    itemID: item.id,
    isAnEvent: item.isAnEvent,
    form: ({ images, cover_image }) => {
      const latest = storedPhotos({
        images: images.map((image) => Image.fromJSON(image)),
        coverImage: cover_image,
      });
      const edited = photos.over(latest);
      if (!arePhotosReady(edited)) return {};
      setSent(photos.values.images);
      return photosForm(edited, latest);
    },
    hasChanges: photos.hasChanges,
    isValid: arePhotosReady(photos.values),
  });

  return (
    <FormScreen>
      <ItemPhotosSelection photos={photos.values} onChange={photos.setValues} fromEdit />
    </FormScreen>
  );
};
