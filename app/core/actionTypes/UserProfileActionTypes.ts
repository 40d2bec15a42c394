/*
 * Names the actions that fetch the parts of a user's profile, and one reset.
 */
import { createTypes } from './createTypes';

export const UserProfileActionTypes = createTypes([
  'FETCH_USER_CHECK_INS',
  'FETCH_USER_PROFILE',
  'RESET_FETCH_USER_PROFILE',
  'FETCH_USER_LAST_PHOTOS',
  'FETCH_USER_FAN_WALL_POSTS',
  'FETCH_NUMBER_OF_FANWALL_UPDATES',
  'FETCH_USER_BETS',
]);
