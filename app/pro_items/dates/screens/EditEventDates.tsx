import { useState } from 'react';

import type { Event } from '@/catalogue/items/Event';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { editorOptions } from '../../forms/editorOptions';
import { FormScreen } from '../../forms/FormScreen';
import { useItemEditor } from '../../forms/useItemEditor';
import { useCreatedItem } from '../../myItems/useCreatedItem';
import { DateRangeList } from '../components/DateRangeList';
import { areDateRangesEqual, areDateRangesValid, type EventDateRange, newDateRange } from '../EventDateRange';

export const EditEventDates = () => {
  const item = useCreatedItem(useBaseScreen<'editEventDates'>().navigationParams.itemID);
  return item?.isAnEvent && <Editor event={item} />;
};

EditEventDates.navigationOptions = editorOptions('item_detail_menu_events_date_text');

const Editor = ({ event }: { event: Event }) => {
  const saved = event.sortedDates.map(({ startingAt, endingAt }) => ({
    startingDate: startingAt,
    endingDate: endingAt,
  }));
  const [ranges, setRanges] = useState<readonly EventDateRange[]>(() =>
    saved.map((dates) => newDateRange(dates)),
  );

  useItemEditor({
    itemID: event.id,
    isAnEvent: true,
    form: { dateInformation: ranges },
    hasChanges: !areDateRangesEqual(ranges, saved),
    isValid: areDateRangesValid(ranges),
  });

  return (
    <FormScreen>
      <DateRangeList ranges={ranges} onChange={setRanges} />
    </FormScreen>
  );
};
