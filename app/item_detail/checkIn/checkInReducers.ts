/*
 * Keeps where the user is checked in, which check-ins were made on this device, the states of both
 * requests and the popup shown after an automatic check-out. The first two are separate because
 * the server's venue may come from another device. Reads and check-outs pass through the same
 * rules for both, as the device's list asks the venue reducer about each of its ids.
 */
import { CheckInActionTypes } from '@/core/actionTypes/CheckInActionTypes';
import { keepIfEqual } from '@/core/collections/collectionHelpers';
import { isOutage } from '@/core/http/ApiResponse';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { keptAtLogout } from '@/core/store/keptAtLogout';
import { isNewerInStore, recordKey } from '@/core/store/newerInStore';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';
import type { TextKey } from '@/localisation/Translate';

import { isUserHasNotCheckedInToTheVenueError } from './checkInApi';

/**
 * The check-in and check-out actions name this key as what they change, and the read is tested
 * against it. Both sides must use the same key, or a slow read could undo a newer check-in.
 */
export const CHECKED_IN_VENUE = recordKey('checkedInVenue');

const userCheckedInToVenueWithID = (state: number | null = null, action: Action): number | null => {
  switch (action.type) {
    case CheckInActionTypes.FETCH_USER_CHECKED_IN_VENUE:
      // A successful read may hold null, which clears the venue. An overtaken or failed read
      // changes nothing.
      return action.phase === 'success' && !isNewerInStore(action, CHECKED_IN_VENUE) ? action.payload : state;
    case CheckInActionTypes.CHECK_IN_TO_VENUE:
      return handleSuccess(state, action, (former) => action.meta.venueId ?? former);
    case CheckInActionTypes.CHECK_OUT_FROM_VENUE:
      // The payload of a failure is its error. If the server knows of no check-in, the aim is
      // reached and the venue is cleared as after a success.
      return action.phase === 'success' || isUserHasNotCheckedInToTheVenueError(action.payload)
        ? null
        : state;
    default:
      return state;
  }
};

/**
 * Another device of the user's may be anywhere, so only the one that checked them in watches whether they leave. After a
 * lost response the server may have either venue, until a read tells which.
 */
const venuesCheckedInFromHere = (state: readonly number[] = [], action: Action): readonly number[] => {
  switch (action.type) {
    case CheckInActionTypes.CHECK_IN_TO_VENUE: {
      const { venueId } = action.meta;
      if (venueId === undefined) return state;
      // A confirmed check-in settles the matter: [1, 2] becomes [2] when venue 2 succeeds.
      if (action.phase === 'success') return [venueId];
      // After an outage both stay possible: [1] becomes [1, 2] when the response for venue 2 is
      // lost. Other failures leave the list alone.
      return isOutage(action.payload) ? [...state, venueId] : state;
    }
    case CheckInActionTypes.FETCH_USER_CHECKED_IN_VENUE:
    case CheckInActionTypes.CHECK_OUT_FROM_VENUE:
      // Treats each id as the current venue and keeps it if the action would leave it unchanged.
      // With [1, 2] and a read that returns 2, id 1 would become 2 and is dropped, while 2 stays.
      // A successful check-out turns each id into null and empties the list.
      return keepIfEqual(
        state,
        state.filter((id) => userCheckedInToVenueWithID(id, action) === id),
      );
    default:
      return state;
  }
};

/**
 * The message key exists only while the popup is shown, so a reader has to test `show` first.
 */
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
  // A logout ends no check-in, so the watch goes on when its user returns. For anybody else the first read drops it.
  venuesCheckedInFromHere: keptAtLogout(venuesCheckedInFromHere),
  checkInRequest: makeAsyncActionReducer(CheckInActionTypes.CHECK_IN_TO_VENUE),
  checkOutRequest: makeAsyncActionReducer(CheckInActionTypes.CHECK_OUT_FROM_VENUE),
  checkOutPopup: clearedAtLogout(checkOutPopup),
};

export type CheckInState = StateOf<typeof checkInReducers>;
