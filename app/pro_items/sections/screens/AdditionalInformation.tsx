import { containerStyles } from '@/core/edition/layoutConstants';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { ScrollArea } from '@/ui/lists/ScrollArea';

import { editorOptions } from '../../forms/editorOptions';
import { ItemAdditionalInformation } from '../components/ItemAdditionalInformation';
import { useSectionSaving } from '../useSectionSaving';
import { useSectionTemplates } from '../useSectionTemplates';

export const AdditionalInformation = () => {
  const { itemID, categoryID } = useBaseScreen<'additionalInformation'>().navigationParams;
  const sections = useSectionTemplates(categoryID);
  const { load, save } = useSectionSaving(itemID);
  return (
    <ScrollArea style={containerStyles}>
      <ItemAdditionalInformation sections={sections} loadValues={load} onChangeAdditionalInformation={save} />
    </ScrollArea>
  );
};

AdditionalInformation.navigationOptions = editorOptions('item_detail_menu_additional_information_text');
