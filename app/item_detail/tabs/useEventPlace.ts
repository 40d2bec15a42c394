import { useState } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ItemRecord } from '@/catalogue/items/itemRecord';
import { type CatalogueState, getPlaceForEvent } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLatestRecord } from '@/screen/useLatestRecord';

const areAtSameAddress = ({ address: a }: ItemRecord, { address: b }: ItemRecord) =>
  a?.street === b?.street && a?.latitude === b?.latitude && a?.longitude === b?.longitude;

/**
 * Returns the place where an event is held. It is fetched when the store lacks it or some of its fields, and when the
 * event has moved without it: the event shows the address of its place.
 */
export const useEventPlace = (item: ItemPropType) => {
  const { fetchItem } = useActionCreators();
  const place = useSelector((state: CatalogueState) => getPlaceForEvent(state, { itemID: item.id }));
  const neededPlaceID = useSelector(({ itemsStore: { items } }: CatalogueState) => {
    const placeID = item.isAnEvent && item.placeID;
    if (!placeID) return undefined;
    const [event, stored] = [items.get(item.id), items.get(placeID)];
    const isCurrent = stored && !stored.incomplete && (!event || areAtSameAddress(event, stored));
    return isCurrent ? undefined : placeID;
  });

  const [settledPlaceID, setSettledPlaceID] = useState<typeof neededPlaceID>();
  useLatestRecord(neededPlaceID, async () => {
    const result = await fetchItem({ isAnEvent: false, id: neededPlaceID });
    setSettledPlaceID(neededPlaceID);
    return result;
  });

  return { place, isLoadingPlace: !!neededPlaceID && neededPlaceID !== settledPlaceID };
};
