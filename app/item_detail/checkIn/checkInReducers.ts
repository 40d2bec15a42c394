import { CheckInActionTypes } from '@/core/actionTypes/CheckInActionTypes';
import { isOutage } from '@/core/http/ApiResponse';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { isNewerInStore, recordKey } from '@/core/store/newerInStore';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';
import type { TextKey } from '@/localisation/Translate';

import { isUserHasNotCheckedInToTheVenueError } from './checkInApi';

export const CHECKED_IN_VENUE = recordKey('checkedInVenue');

const userCheckedInToVenueWithID = (state: number | null = null, action: Action): number | null => {
  switch (action.type) {
    case CheckInActionTypes.FETCH_USER_CHECKED_IN_VENUE:
      return action.phase === 'success' && !isNewerInStore(action, CHECKED_IN_VENUE) ? action.payload : state;
    case CheckInActionTypes.CHECK_IN_TO_VENUE:
      return handleSuccess(state, action, (former) => action.meta.venueId ?? former);
    case CheckInActionTypes.CHECK_OUT_FROM_VENUE:
      return action.phase === 'success' || isUserHasNotCheckedInToTheVenueError(action.payload)
        ? null
        : state;
    default:
      return state;
  }
};

/** Another device of the user's may be anywhere, so only the one that checked them in watches whether they leave. */
const venueCheckedInFromHere = (state: number | null = null, action: Action): number | null => {
  switch (action.type) {
    case CheckInActionTypes.CHECK_IN_TO_VENUE:
      if (action.phase === 'success') return action.meta.venueId ?? state;
      // The server may have got a check-in whose response was lost.
      return isOutage(action.payload) ? (state ?? action.meta.venueId ?? null) : state;
    case CheckInActionTypes.FETCH_USER_CHECKED_IN_VENUE:
    case CheckInActionTypes.CHECK_OUT_FROM_VENUE:
      return userCheckedInToVenueWithID(state, action) === state ? state : null;
    default:
      return state;
  }
};

type CheckOutPopupState = { show: false } | { show: true; messageKey: TextKey };

const hidden: CheckOutPopupState = { show: false };

const checkOutPopup = (state: CheckOutPopupState = hidden, action: Action): CheckOutPopupState => {
  switch (action.type) {
    case CheckInActionTypes.SHOW_CHECK_OUT_POPUP:
      return { show: true, messageKey: action.payload };
    case CheckInActionTypes.HIDE_CHECK_OUT_POPUP:
      return hidden;
    default:
      return state;
  }
};

export const checkInReducers = {
  userCheckedInToVenueWithID: clearedAtLogout(userCheckedInToVenueWithID),
  venueCheckedInFromHere: clearedAtLogout(venueCheckedInFromHere),
  checkInRequest: makeAsyncActionReducer(CheckInActionTypes.CHECK_IN_TO_VENUE),
  checkOutRequest: makeAsyncActionReducer(CheckInActionTypes.CHECK_OUT_FROM_VENUE),
  checkOutPopup: clearedAtLogout(checkOutPopup),
};

export type CheckInState = StateOf<typeof checkInReducers>;
