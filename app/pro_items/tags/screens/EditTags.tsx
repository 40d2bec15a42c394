import { useState } from 'react';

import type { Item } from '@/catalogue/items/Item';
import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { editorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { useCreatedItem } from '../../myItems/useCreatedItem';
import type { Selection } from '../../saving/ItemForm';
import { serializeMap } from '../../saving/serializeMap';
import { TagsSelectorContainer } from '../components/TagsSelectorContainer';

export const EditTags = () => {
  const { itemID, categoryID } = useBaseScreen<'editTags'>().navigationParams;
  const item = useCreatedItem(itemID);
  return item && <Editor item={item} categoryID={categoryID} />;
};

EditTags.navigationOptions = editorOptions('item_detail_menu_tags_text');

const Editor = ({ item, categoryID }: { item: Item; categoryID: readonly number[] }) => {
  const [tagsIDs, setTagsIDs] = useState<Selection<number>>(() => new Map(item.tags.map((id) => [id, true])));
  const chosen = serializeMap(tagsIDs);

  useItemEditor({
    itemID: item.id,
    isAnEvent: item.isAnEvent,
    form: chosen.length > 0 ? { tagsIDs } : { cleanTags: true },
    hasChanges: !isDeepEqual(chosen, item.tags),
  });

  return (
    <FormScreen>
      <TagsSelectorContainer selectedCategory={categoryID} selectedTags={tagsIDs} onChangeTags={setTagsIDs} />
    </FormScreen>
  );
};
