/*
 * Edits the tags of an own item. The chips work on a map from id to true, while the edits are held
 * as a set of ids, so selections are converted on the way in and out. On saving, the user's edits
 * are laid over the tags of the latest item, not over those the screen was opened with.
 */
import type { Item } from '@/catalogue/items/Item';
import { useEdits } from '@/core/react/useEdits';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { editorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { useCreatedItem } from '../../myItems/useCreatedItem';
import { serializeMap } from '../../saving/serializeMap';
import { TagsSelectorContainer } from '../components/TagsSelectorContainer';

export const EditTags = () => {
  const { itemID, categoryID } = useBaseScreen<'editTags'>().navigationParams;
  const item = useCreatedItem(itemID);
  // Editor is mounted only once there is an item, so its edits start from real tags.
  return item && <Editor item={item} categoryID={categoryID} />;
};

EditTags.navigationOptions = editorOptions('item_detail_menu_tags_text');

const tagsOf = ({ tags }: { tags: readonly number[] }) => ({ tags: new Set(tags) });

const selectionOf = (ids: Iterable<number>) => new Map([...ids].map((id) => [id, true]));

const Editor = ({ item, categoryID }: { item: Item; categoryID: readonly number[] }) => {
  const { values, setValues, over, hasChanges } = useEdits(tagsOf(item));

  useItemEditor({
    itemID: item.id,
    isAnEvent: item.isAnEvent,
    // An empty selection is sent as cleanTags instead of an empty tagsIDs: removing the last tag
    // is thereby an explicit request to clear them.
    form: (latest) => {
      const { tags } = over(tagsOf(latest));
      return tags.size > 0 ? { tagsIDs: selectionOf(tags) } : { cleanTags: true };
    },
    hasChanges,
  });

  return (
    <FormScreen>
      <TagsSelectorContainer
        selectedCategory={categoryID}
        selectedTags={selectionOf(values.tags)}
        onChangeTags={(tags) => setValues({ tags: new Set(serializeMap(tags)) })}
      />
    </FormScreen>
  );
};
