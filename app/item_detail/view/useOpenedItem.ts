import { useEffect, useEffectEvent } from 'react';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { useAttempts } from '@/core/react/useAttempts';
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

  const { attempt, reportOutcome } = useAttempts();
  const settle = useEffectEvent(reportOutcome);

  useEffect(() => {
    if (isPublished) void fetchFollowersForItem(id, itemType).then((result) => settle(result));
    if (currentUserID) void fetchUserCheckedInVenue().then((result) => settle(result));
  }, [id, itemType, isPublished, currentUserID, attempt, fetchFollowersForItem, fetchUserCheckedInVenue]);

  // A change of user empties the stored tournaments, so they are fetched again.
  useEffect(() => {
    const fetchTournaments = async () => {
      settle(await fetchVenueTournaments(id));
      settle(await fetchVenueTournamentsSpecs(id));
    };
    if (isPublished) void fetchTournaments();
  }, [id, isPublished, currentUserID, attempt, fetchVenueTournaments, fetchVenueTournamentsSpecs]);
};
