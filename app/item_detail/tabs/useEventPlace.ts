import { useEffect, useState } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { type CatalogueState, getItem, getPlaceForEvent } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';

/** Returns the place where an event is held, and fetches it when the store lacks it or some of its fields. */
export const useEventPlace = (item: ItemPropType) => {
  const { fetchItem } = useActionCreators();
  const place = useSelector((state: CatalogueState) => getPlaceForEvent(state, { itemID: item.id }));
  const missingPlaceID = useSelector((state: CatalogueState) => {
    const placeID = item.isAnEvent && item.placeID;
    if (!placeID) return undefined;
    const stored = getItem(state, { itemID: placeID });
    return !stored || stored.incomplete ? placeID : undefined;
  });

  const [settledPlaceID, setSettledPlaceID] = useState<typeof missingPlaceID>();
  useEffect(() => {
    if (!missingPlaceID) return;
    void fetchItem({ isAnEvent: false, id: missingPlaceID }, { inBackground: true }).then(() =>
      setSettledPlaceID(missingPlaceID),
    );
  }, [missingPlaceID, fetchItem]);

  return { place, isLoadingPlace: !!missingPlaceID && missingPlaceID !== settledPlaceID };
};
