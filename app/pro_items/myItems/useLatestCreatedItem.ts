import { useIsFocused } from '@react-navigation/native';

import { useStore } from '@/core/store/useStore';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLatestRecord } from '@/screen/useLatestRecord';

import { getCreatedItemRecord } from './createdItemsSelectors';
import type { MyItemsState } from './myItemsReducers';

/**
 * Reads an own item again whenever its screen gains the focus: the notification of an approval may lead back to one that
 * is still open, with the former status.
 */
export const useLatestCreatedItem = (itemID: number) => {
  const { fetchMyItem, syncMyItems } = useActionCreators();
  const store = useStore<MyItemsState>();
  const storedRecord = () => getCreatedItemRecord(store.getState(), { itemID });

  return useLatestRecord(useIsFocused() ? itemID : undefined, async (onGone) => {
    const stored = storedRecord();
    if (stored) return fetchMyItem(itemID, stored.type === 'event', onGone);
    // A notification doesn't say which kind the item is.
    const [places, events] = await Promise.all([syncMyItems(false), syncMyItems(true)]);
    if (storedRecord()) return { payload: undefined };
    const failed = [places, events].find(({ error, stale }) => error || stale);
    if (!failed) onGone();
    return failed ?? { payload: undefined };
  });
};
