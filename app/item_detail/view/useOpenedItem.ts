import { useEffect, useEffectEvent } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { trackItemNotificationClicked, trackItemView } from '@/core/reporting/analytics';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { useActionCreators } from '@/screen/useActionCreators';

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

  useEffect(() => {
    if (isPublished) void fetchFollowersForItem(id, itemType);
    if (currentUserID) void fetchUserCheckedInVenue();
  }, [id, itemType, isPublished, currentUserID, fetchFollowersForItem, fetchUserCheckedInVenue]);

  // A change of user empties the stored tournaments, so they are fetched again.
  useEffect(() => {
    if (isPublished) void fetchVenueTournaments(id).then(() => fetchVenueTournamentsSpecs(id));
  }, [id, isPublished, currentUserID, fetchVenueTournaments, fetchVenueTournamentsSpecs]);
};
