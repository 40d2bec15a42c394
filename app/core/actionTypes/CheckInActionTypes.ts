/*
 * Names the actions for checking in, checking out and the check-out popup.
 */
import { createTypes } from './createTypes';

export const CheckInActionTypes = createTypes([
  'CHECK_IN_TO_VENUE',
  'CHECK_OUT_FROM_VENUE',
  'FETCH_USER_CHECKED_IN_VENUE',
  'SHOW_CHECK_OUT_POPUP',
  'HIDE_CHECK_OUT_POPUP',
]);
