/*
 * Joins the actions and reducers of check-ins, followers and taxi information into one feature
 * state. In both spreads a later name replaces an equal earlier one, so names must differ across
 * the three. One slice is listed as persisted.
 */
import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as checkInActions from './checkIn/checkInActions';
import { checkInReducers } from './checkIn/checkInReducers';
import * as taxiInfoActions from './directions/taxiInfoActions';
import { taxiInfoReducers } from './directions/taxiInfoReducers';
import * as followersActions from './followers/followersActions';
import { followersReducers } from './followers/followersReducers';

export const itemDetail = featureState({
  actions: { ...checkInActions, ...followersActions, ...taxiInfoActions },
  reducers: { ...checkInReducers, ...followersReducers, ...taxiInfoReducers },
  persisted: { venuesCheckedInFromHere: wholeSlice },
});
