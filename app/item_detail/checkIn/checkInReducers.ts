import { CheckInActionTypes } from '@/core/actionTypes/CheckInActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { handleSuccess } from '@/core/store/requestState';

const userCheckedInToVenueWithID = (state: number | null = null, action: Action): number | null =>
  action.type === CheckInActionTypes.FETCH_USER_CHECKED_IN_VENUE
    ? handleSuccess(state, action, () => action.payload)
    : state;

export const checkInReducers = { userCheckedInToVenueWithID: clearedAtLogout(userCheckedInToVenueWithID) };
