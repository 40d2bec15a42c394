/*
 * Edits the name, description and categories of an existing item, and leads to the screen for its
 * photos. The outer component looks up the item and its record, and the inner one mounts only when
 * both exist, so its edits start from a real record. Texts and categories are tracked apart and
 * meet in useItemEditor, which is given only the parts that changed. A category change also has to
 * pass the confirmation popup before a save goes on.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { Item } from '@/catalogue/items/Item';
import type { ItemRecord } from '@/catalogue/items/itemRecord';
import { defaultLanguage } from '@/core/edition/appConfig';
import { useEdits } from '@/core/react/useEdits';
import { useSelector } from '@/core/store/useSelector';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Separator } from '@/ui/cells/Separator';
import { Spacer } from '@/ui/layout/Spacer';

import { ConfirmPopup } from '../../forms/ConfirmPopup';
import { editorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { getCreatedItemRecord } from '../../myItems/createdItemsSelectors';
import type { MyItemsState } from '../../myItems/myItemsReducers';
import { useCreatedItem } from '../../myItems/useCreatedItem';
import { editedLanguage } from '../../saving/editedLanguage';
import { CategorySelectorContainer } from '../components/CategorySelectorContainer';
import { EditPhotosCover } from '../components/EditPhotosCover';
import { ItemBasicInformation } from '../components/ItemBasicInformation';
import { useCategoryChange } from '../useCategoryChange';

export const EditBasicInformation = () => {
  const { itemID } = useBaseScreen<'editBasicInformation'>().navigationParams;
  const item = useCreatedItem(itemID);
  const record = useSelector((state: MyItemsState) => getCreatedItemRecord(state, { itemID }));
  return item && record && <Editor item={item} record={record} />;
};

EditBasicInformation.navigationOptions = editorOptions('edit_basic_information_title');

/**
 * The description is read in the language that editedLanguage picks for the name. A missing
 * translation or field becomes an empty string, so the form starts from strings either way.
 */
const textsOf = ({ translations }: ItemRecord) => {
  const texts = translations[editedLanguage(translations, 'name')];
  return { name: texts?.name ?? '', description: texts?.description ?? '' };
};

const Editor = ({ item, record }: { item: Item; record: ItemRecord }) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const texts = useEdits(textsOf(record));
  // Starts as true, so the form doesn't count as valid until ItemBasicInformation has reported a
  // check without errors.
  const [hasErrors, setHasErrors] = useState(true);
  const categories = useCategoryChange(record.category_id);

  // Saving needs at least one category besides texts without errors. whenConfirmed runs the save
  // at once if no category warning is due, and otherwise holds it until the popup is confirmed.
  const { isLeaving } = useItemEditor({
    itemID: item.id,
    isAnEvent: item.isAnEvent,
    // Built from the record passed in as latest, with the edits laid over it. An unchanged part is
    // left out: if only the categories changed, the form has no translations key. Texts go out
    // under the default language, whichever language they were read in.
    form: (latest) => ({
      ...(texts.hasChanges && { translations: { [defaultLanguage]: texts.over(textsOf(latest)) } }),
      ...(categories.hasChanged && { selectedCategory: categories.idsOver(latest.category_id) }),
    }),
    hasChanges: texts.hasChanges || categories.hasChanged,
    isValid: !hasErrors && categories.ids.length > 0,
    onSavePressed: categories.whenConfirmed,
  });

  return (
    <FormScreen>
      <EditPhotosCover
        image={item.coverImage ?? item.gallery[0]}
        onImagePress={() => navigation.navigate('editPhotos', { itemID: item.id })}
      />
      <ItemBasicInformation
        basicInformation={texts.values}
        onChangeBasicInformation={({ hasErrors: isInvalid, ...changed }) => {
          // The error flag is split off first, so that only the texts enter the edits.
          texts.setValues(changed);
          setHasErrors(isInvalid);
        }}
        isForEvent={item.isAnEvent}
      />
      <Spacer size="small" />
      <Separator height={8} />
      <CategorySelectorContainer
        selectedID={categories.ids}
        onChange={categories.change}
        isForEvent={item.isAnEvent}
      />
      <ConfirmPopup
        // The warning comes with a delay, by which the user may have turned to something else.
        visible={categories.isWarning && isFocused && !isLeaving}
        icon="success"
        tintColor="success"
        textKey="edit_category_confirmation_popup_body"
        onOkPress={categories.confirm}
        onCancelPress={categories.cancel}
      />
    </FormScreen>
  );
};
