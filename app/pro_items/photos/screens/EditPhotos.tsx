import { useState } from 'react';

import { useBaseScreen } from '@/screen/useBaseScreen';

import { modalEditorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { ItemPhotosSelection } from '../components/ItemPhotosSelection';
import {
  arePhotosEqual,
  arePhotosReady,
  type PhotoSelection,
  photosForm,
  storedPhotos,
} from '../PhotoSelection';

export const EditPhotos = () => {
  const { item } = useBaseScreen<'editPhotos'>().navigationParams;
  const stored = storedPhotos(item);
  const [photos, setPhotos] = useState<PhotoSelection>(stored);

  useItemEditor({
    itemID: item.id,
    isAnEvent: item.isAnEvent,
    form: arePhotosReady(photos) ? photosForm(photos, stored) : {},
    hasChanges: !arePhotosEqual(photos, stored),
    isValid: arePhotosReady(photos),
  });

  return (
    <FormScreen>
      <ItemPhotosSelection photos={photos} onChange={setPhotos} fromEdit />
    </FormScreen>
  );
};

EditPhotos.navigationOptions = modalEditorOptions('photos_title');
