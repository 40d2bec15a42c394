/*
 * Sends check-ins and check-outs to the server and reads where the user is checked in. Each
 * request is dispatched as an action with a promise, and the reducers turn its outcome into the
 * checked-in venue. Both changes hand their result to a verification that can read the venue again
 * after an outage. That read also fetches the venue's record if it isn't stored, because the
 * automatic check-out can't begin without it.
 */
import { fetchItem } from '@/catalogue/itemsStore/itemsActions';
import type { ItemsState } from '@/catalogue/itemsStore/itemsReducers';
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { CheckInActionTypes } from '@/core/actionTypes/CheckInActionTypes';
import { withIdempotencyKey } from '@/core/http/ApiClient';
import type { ActionResult, Thunk } from '@/core/store/actions';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import type { TextKey } from '@/localisation/Translate';
import { verifyAfterOutage } from '@/screen/banners/verifyAfterOutage';

import {
  activeVenueCheckedInURL,
  type CheckInMeta,
  type CheckInRecord,
  checkInToVenueURL,
  checkOutFromVenueURL,
} from './checkInApi';
import { CHECKED_IN_VENUE, type CheckInState } from './checkInReducers';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_USER_CHECKED_IN_VENUE: Async<number | null>;
    CHECK_IN_TO_VENUE: Async<CheckInRecord | undefined, CheckInMeta>;
    CHECK_OUT_FROM_VENUE: Async<unknown, CheckInMeta>;
    SHOW_CHECK_OUT_POPUP: Plain<TextKey>;
    HIDE_CHECK_OUT_POPUP: Plain;
  }
}

type State = CheckInState & CurrentUserState;

/**
 * Captures the state as the request begins. Once it has succeeded, the former venue is gone from
 * the store.
 */
const metaOf = (state: State, venueId: number | undefined): CheckInMeta => ({
  venueId,
  lastVenueId: state.userCheckedInToVenueWithID,
  currentUserId: state.currentUser?.id,
});

const venueFields = (venueID: number, isEvent: boolean) => ({
  venue_id: venueID,
  venue_type: isEvent ? 'events' : 'places',
});

/** A launch drops old items, and without its record nobody would notice that the user walks away from the venue. */
const fetchMissingVenue =
  (id: number): Thunk<Promise<void>, ItemsState> =>
  async (dispatch, getState) => {
    // The server doesn't say whether the user is at a place or at an event.
    for (const isAnEvent of [false, true]) {
      // Checked before each attempt: if the place was found, no event is requested. For an event,
      // the first attempt stores nothing and the second one fetches it.
      if (getState().itemsStore.items.has(id)) return;
      await dispatch(fetchItem({ isAnEvent, id }));
    }
  };

/** Resolves to the id of the place or event where the user is checked in, or to null. */
export const fetchUserCheckedInVenue =
  (): Thunk<Promise<ActionResult<number | null>>, CheckInState & ItemsState> =>
  async (dispatch, getState, api) => {
    const result = await dispatch({
      type: CheckInActionTypes.FETCH_USER_CHECKED_IN_VENUE,
      promise: api.get(activeVenueCheckedInURL).then(({ json }) => json.data.venue_id ?? null),
    });
    // Taken from the store and not from the result, because the reducer ignores a read that a
    // newer check-in has overtaken.
    const venueID = getState().userCheckedInToVenueWithID;
    if (venueID !== null) void dispatch(fetchMissingVenue(venueID));
    return result;
  };

/** Others may see the user where the response was lost, or no longer. */
const verify =
  (change: ActionResult, expected: number | null): Thunk<Promise<void>, State & ItemsState> =>
  (dispatch, getState) =>
    dispatch(
      verifyAfterOutage(
        change,
        () => dispatch(fetchUserCheckedInVenue()),
        () => getState().userCheckedInToVenueWithID === expected,
      ),
    );

export const checkInToVenue =
  (
    venueID: number,
    isEvent: boolean,
  ): Thunk<Promise<ActionResult<CheckInRecord | undefined>>, State & ItemsState> =>
  async (dispatch, getState, api) => {
    // `changes` names the record that this request alters, by which the reducer recognises a
    // slower read as out of date. Each call makes its own idempotency key, so checking in again
    // later doesn't count as a repeat.
    const result = await dispatch({
      type: CheckInActionTypes.CHECK_IN_TO_VENUE,
      promise: api
        .post(checkInToVenueURL, venueFields(venueID, isEvent), withIdempotencyKey({}))
        .then(({ json }) => json?.data),
      meta: metaOf(getState(), venueID),
      changes: [CHECKED_IN_VENUE],
    });
    // Not awaited, so the caller gets the result without waiting for the verification. The server
    // is expected to have this venue.
    void dispatch(verify(result, venueID));
    return result;
  };

export const checkOutFromVenue =
  (venueID?: number, isEvent = false, force = false): Thunk<Promise<ActionResult>, State & ItemsState> =>
  async (dispatch, getState, api) => {
    // Without a venue id the body holds `force` alone, because spreading undefined adds nothing.
    // With id 1 and the defaults it is `force: false, venue_id: 1, venue_type: 'places'`.
    const result = await dispatch({
      type: CheckInActionTypes.CHECK_OUT_FROM_VENUE,
      promise: api.post(
        checkOutFromVenueURL,
        { force, ...(venueID && venueFields(venueID, isEvent)) },
        withIdempotencyKey({}),
      ),
      meta: metaOf(getState(), venueID),
      changes: [CHECKED_IN_VENUE],
    });
    // After a check-out, the expected state is no venue at all.
    void dispatch(verify(result, null));
    return result;
  };

export const showCheckOutPopup = (messageKey: TextKey) => ({
  type: CheckInActionTypes.SHOW_CHECK_OUT_POPUP,
  payload: messageKey,
});

export const hideCheckOutPopup = () => ({ type: CheckInActionTypes.HIDE_CHECK_OUT_POPUP });
