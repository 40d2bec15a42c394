import { useState } from 'react';

import { type CatalogueState, getItem } from '@/catalogue/itemsStore/itemsSelectors';
import { kindOfItemType } from '@/core/itemKinds';
import { useSelector } from '@/core/store/useSelector';
import { useStore } from '@/core/store/useStore';
import type { RouteParams } from '@/screen/routes';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLatestRecord } from '@/screen/useLatestRecord';

type Opened = Pick<RouteParams['itemFullInformation'], 'itemID' | 'itemSlug' | 'itemType' | 'item'>;

/** Returns an opened item as the store has it, and reads it again behind that, since its owner may have changed it. */
export const useLatestItem = ({ itemID, itemSlug, itemType, item: givenItem }: Opened) => {
  const { fetchItem } = useActionCreators();
  const store = useStore<CatalogueState>();
  const storedItem = useSelector((state: CatalogueState) => getItem(state, { itemID, itemSlug }));
  // A draft must stay out of the store.
  const isDraft = !!givenItem && !givenItem.isPublished;
  const item = isDraft ? givenItem : (storedItem ?? givenItem);

  const reading = useLatestRecord(isDraft ? undefined : `${itemID} ${itemSlug}`, async (onGone) => {
    const id = itemID === -1 ? undefined : itemID;
    const kind = kindOfItemType(itemType ?? item?.itemType);
    const result = await fetchItem({ isAnEvent: kind === 'event', id, slug: itemSlug }, onGone);
    // A response that can't be parsed counts as a success, as does an item that only its owner can be shown.
    if (!result.error && !givenItem && !getItem(store.getState(), { itemID, itemSlug })) onGone();
    return result;
  });

  // One that is gone stays on screen until that has closed.
  const [lastItem, setLastItem] = useState(item);
  if (item && item !== lastItem) setLastItem(item);
  return { ...reading, item: reading.isGone ? lastItem : item };
};
