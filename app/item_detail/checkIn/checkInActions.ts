import { CheckInActionTypes } from '@/core/actionTypes/CheckInActionTypes';
import { settings } from '@/core/settings';
import type { ActionResult, Thunk } from '@/core/store/actions';

const activeVenueCheckedInURL = `${settings.BASE_URL}core/data/check_ins/active`;

/** Resolves to the id of the place or event where the user is checked in, or to null. */
export const fetchUserCheckedInVenue =
  (): Thunk<Promise<ActionResult<number | null>>> => (dispatch, _getState, api) =>
    dispatch({
      type: CheckInActionTypes.FETCH_USER_CHECKED_IN_VENUE,
      promise: api.get(activeVenueCheckedInURL).then(({ json }): number | null => json.data.venue_id ?? null),
    });
