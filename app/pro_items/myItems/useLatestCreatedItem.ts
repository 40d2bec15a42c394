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
  const { refreshMyItems } = useActionCreators();
  const store = useStore<MyItemsState>();

  return useLatestRecord(useIsFocused() ? itemID : undefined, async (onGone) => {
    const closeIfThis = (id: number) => id === itemID && onGone();
    // A notification doesn't say which kind the item is, and an event may take its address from a place.
    const lists = await Promise.all([false, true].map((isEvent) => refreshMyItems(isEvent, closeIfThis)));
    const missing = lists.flat().find(({ error, stale }) => error || stale);
    if (!missing && !getCreatedItemRecord(store.getState(), { itemID })) onGone();
    return missing ?? { payload: undefined };
  });
};
