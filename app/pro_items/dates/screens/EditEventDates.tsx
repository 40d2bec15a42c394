/*
 * Edits the dates of an existing event. The stored dates become rows with ids, DateRangeList
 * replaces them as a whole array, and useItemEditor gets the result together with whether it has
 * changed and is valid. An item that is missing or isn't an event renders nothing.
 */
import type { Event } from '@/catalogue/items/Event';
import { useEdits } from '@/core/react/useEdits';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { editorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { useCreatedItem } from '../../myItems/useCreatedItem';
import { DateRangeList } from '../components/DateRangeList';
import { areDateRangesEqual, areDateRangesValid, storedDateRanges } from '../EventDateRange';

export const EditEventDates = () => {
  const item = useCreatedItem(useBaseScreen<'editEventDates'>().navigationParams.itemID);
  return item?.isAnEvent && <Editor event={item} />;
};

EditEventDates.navigationOptions = editorOptions('item_detail_menu_events_date_text');

const Editor = ({ event }: { event: Event }) => {
  const { record, values, setValues } = useEdits({ ranges: storedDateRanges(event.sortedDates) });
  const { ranges } = values;

  // The form carries the complete list, not just the edited rows. Ids don't count as changes:
  // removing the last row and adding one with the same dates leaves nothing to save.
  useItemEditor({
    itemID: event.id,
    isAnEvent: true,
    form: { dateInformation: ranges },
    hasChanges: !areDateRangesEqual(ranges, record.ranges),
    isValid: areDateRangesValid(ranges),
  });

  return (
    <FormScreen>
      <DateRangeList ranges={ranges} onChange={(changed) => setValues({ ranges: changed })} />
    </FormScreen>
  );
};
