import { useEffect, useEffectEvent } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { trackItemNotificationClicked, trackItemView } from '@/core/reporting/analytics';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLatestRecord } from '@/screen/useLatestRecord';

/** Logs that an item was opened, and fetches what its view shows besides the item itself. */
export const useOpenedItem = (item: ItemPropType, fromNotification: boolean) => {
  const {
    fetchFollowersForItem,
    fetchUserCheckedInVenue,
    fetchVenueTournaments,
    fetchVenueTournamentsSpecs,
  } = useActionCreators();
  const { id, itemType, isPublished } = item;
  const currentUserID = useSelector(getCurrentUserID);

  const logOpening = useEffectEvent(() => {
    if (fromNotification) trackItemNotificationClicked(item);
    trackItemView(item);
  });
  useEffect(() => logOpening(), [id]);

  useLatestRecord(isPublished ? id : undefined, () => fetchFollowersForItem(id, itemType));
  useLatestRecord(currentUserID ? id : undefined, () => fetchUserCheckedInVenue());
  // A change of user empties the stored tournaments, so they are fetched again.
  useLatestRecord(isPublished ? id : undefined, async () => {
    const tournaments = await fetchVenueTournaments(id);
    const specs = fetchVenueTournamentsSpecs(id);
    // A failure is reported at once, so that the next reconnect repeats the request.
    return tournaments.error ? tournaments : specs;
  });
};
