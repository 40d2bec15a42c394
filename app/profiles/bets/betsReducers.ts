/*
 * Stores bet records apart from their paging data. The records of all users share one map, and the
 * paging data says which IDs belong to which user.
 */
import { Map } from 'immutable';

import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';

import { userPagesReducer } from '../profile/userPages';
import type { UserBetRecord } from './userBetRecord';

const { FETCH_USER_BETS } = UserProfileActionTypes;

type UserBets = Map<string, UserBetRecord>;

const userBets = (state: UserBets = Map(), action: Action): UserBets => {
  if (action.type !== FETCH_USER_BETS || action.phase !== 'success') return state;
  // Starting from the current state keeps the bets of earlier pages and other users. Keys are
  // strings, so a bet with ID 12 is stored under '12', and selectors must look it up the same way.
  return action.payload.data.reduce((all, bet) => trustySet(all, String(bet.id), bet), state);
};

export const betsReducers = {
  userBets: clearedAtLogout(userBets),
  userBetsPaginationData: userPagesReducer(FETCH_USER_BETS),
};
