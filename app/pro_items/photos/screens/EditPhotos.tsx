/*
 * Edits the photos of an own item in a modal form. The editor keeps two selections, the stored one
 * as the base of the comparison and the edited one, and hands the difference to `useItemEditor` as
 * the form to save.
 */
import { useState } from 'react';

import type { Item } from '@/catalogue/items/Item';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { modalEditorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { useCreatedItem } from '../../myItems/useCreatedItem';
import { ItemPhotosSelection } from '../components/ItemPhotosSelection';
import {
  arePhotosEqual,
  arePhotosReady,
  type PhotoSelection,
  photosForm,
  storedPhotos,
} from '../PhotoSelection';

export const EditPhotos = () => {
  const item = useCreatedItem(useBaseScreen<'editPhotos'>().navigationParams.itemID);
  // `Editor` is mounted only once the item is there, because its first state is taken from it.
  return item && <Editor item={item} />;
};

EditPhotos.navigationOptions = modalEditorOptions('photos_title');

const Editor = ({ item }: { item: Item }) => {
  const latest = storedPhotos(item);
  const [stored, setStored] = useState(latest);
  const [photos, setPhotos] = useState<PhotoSelection>(stored);
  const hasChanges = !arePhotosEqual(photos, stored);
  // Changes are sent as what was added and removed, so they needn't follow the item. Saved photos would show twice.
  if (!hasChanges && !arePhotosEqual(stored, latest)) {
    // React renders again at once after these calls. Both selections are set together, so they
    // equal `latest` then and the condition ends the repetition.
    setStored(latest);
    setPhotos(latest);
  }

  useItemEditor({
    itemID: item.id,
    isAnEvent: item.isAnEvent,
    form: arePhotosReady(photos) ? photosForm(photos, stored) : {},
    hasChanges,
    isValid: arePhotosReady(photos),
  });

  return (
    <FormScreen>
      <ItemPhotosSelection photos={photos} onChange={setPhotos} fromEdit />
    </FormScreen>
  );
};
