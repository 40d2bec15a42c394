/*
 * Lists the sections that can be filled in for an existing item and connects them to loading and
 * saving. The outer component reads the route parameters and looks up the item; the inner one
 * fetches the templates for the categories and passes `load` and `save` to the list. An opened
 * section gets its values from `load`, and its changes come back through `save`.
 */
import { containerStyles } from '@/core/edition/layoutConstants';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { ScrollArea } from '@/ui/lists/ScrollArea';

import { editorOptions } from '../../forms/editorOptions';
import { useCreatedItem } from '../../myItems/useCreatedItem';
import { ItemAdditionalInformation } from '../components/ItemAdditionalInformation';
import { useSectionSaving } from '../useSectionSaving';
import { useSectionTemplates } from '../useSectionTemplates';

export const AdditionalInformation = () => {
  const { itemID, categoryID } = useBaseScreen<'additionalInformation'>().navigationParams;
  const item = useCreatedItem(itemID);
  // Splitting off Sections means its hooks run only once the item is there, so `isEvent` is known
  // when saving is set up.
  return item && <Sections itemID={itemID} isEvent={item.isAnEvent} categoryID={categoryID} />;
};

AdditionalInformation.navigationOptions = editorOptions('item_detail_menu_additional_information_text');

type SectionsProps = { itemID: number; isEvent: boolean; categoryID: readonly number[] };

const Sections = ({ itemID, isEvent, categoryID }: SectionsProps) => {
  const sections = useSectionTemplates(categoryID);
  const { load, save } = useSectionSaving(itemID, isEvent);
  return (
    <ScrollArea style={containerStyles}>
      <ItemAdditionalInformation sections={sections} loadValues={load} onChangeAdditionalInformation={save} />
    </ScrollArea>
  );
};
