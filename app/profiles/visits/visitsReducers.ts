/*
 * Stores fetched check-ins by id for all users together, and the pages of each user apart from
 * them. Both are cleared at logout.
 */
import { Map } from 'immutable';

import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';

import { userPagesReducer } from '../profile/userPages';
import type { UserCheckIn } from './checkInRecord';

const { FETCH_USER_CHECK_INS } = UserProfileActionTypes;

type CheckIns = Map<string, UserCheckIn>;

/**
 * Each page is merged into what is stored, and the venue is taken off every check-in first. Keys
 * are texts, so readers must convert the numeric id too.
 */
const checkIns = (state: CheckIns = Map(), action: Action): CheckIns => {
  if (action.type !== FETCH_USER_CHECK_INS || action.phase !== 'success') return state;
  return action.payload.data.reduce(
    (all, { venue: _venue, ...checkIn }) => trustySet(all, String(checkIn.id), checkIn),
    state,
  );
};

export const visitsReducers = {
  checkIns: clearedAtLogout(checkIns),
  userCheckIns: userPagesReducer(FETCH_USER_CHECK_INS),
};
