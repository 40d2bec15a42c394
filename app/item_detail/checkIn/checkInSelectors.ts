/*
 * Answers from the check-in state whether an item is the checked-in venue and whether a request is
 * running.
 */
import type { CheckInState } from './checkInReducers';

/**
 * An undefined id never matches, since no check-in is stored as null.
 */
export const isUserCheckedInToVenue = (state: CheckInState, { itemID }: { itemID: number | undefined }) =>
  state.userCheckedInToVenueWithID === itemID;

export const isCheckInLoading = ({ checkInRequest, checkOutRequest }: CheckInState) =>
  checkInRequest.sending || checkOutRequest.sending;
