/*
 * Holds the addresses and data types of the check-in requests, and recognises the server's answer
 * that there was nothing to check out from.
 */
import { ApiResponse } from '@/core/http/ApiResponse';
import { settings } from '@/core/settings';

const checkInsURL = `${settings.BASE_URL}core/data/check_ins`;

export const activeVenueCheckedInURL = `${checkInsURL}/active`;
export const checkInToVenueURL = `${checkInsURL}/check_in`;
export const checkOutFromVenueURL = `${checkInsURL}/check_out`;

export type CheckInRecord = { venue_id: number; active: boolean };

export type CheckInMeta = {
  /**
   * Undefined when a check-out names no venue.
   */
  venueId: number | undefined;
  /** The user was checked in here when the request began. */
  lastVenueId: number | null;
  currentUserId: string | undefined;
};

/**
 * Code and wording must both match, so any other 404 remains a failure and keeps the check-in.
 */
export const isUserHasNotCheckedInToTheVenueError = (failure: unknown) =>
  failure instanceof ApiResponse &&
  failure.json?.code === 404 &&
  failure.json.message === 'The user has not checked-in';
