import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ActionResult } from '@/core/store/actions';
import type { TextKey } from '@/localisation/Translate';
import { useActionCreators } from '@/screen/useActionCreators';

import { isUserHasNotCheckedInToTheVenueError } from './checkInApi';

/** Checks in at an item or out of it, and shows a banner when that fails. */
export const useCheckInRequests = ({ id, isAnEvent }: ItemPropType) => {
  const { checkInToVenue, checkOutFromVenue, showFailure } = useActionCreators();

  const reportFailure = ({ error, stale, payload }: ActionResult, messageKey: TextKey) => {
    // A user who was checked out already has what they asked for.
    if (!error || stale || isUserHasNotCheckedInToTheVenueError(payload)) return;
    showFailure(payload, messageKey);
  };

  return {
    checkIn: async () => reportFailure(await checkInToVenue(id, isAnEvent), 'check_in_failed'),
    checkOut: async () => reportFailure(await checkOutFromVenue(id, isAnEvent), 'check_out_failed'),
  };
};
