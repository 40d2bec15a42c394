/*
 * Joins each user's list of bet IDs with the shared records and builds models in the current
 * language. The order of the IDs is kept, and paging relies on it to find the oldest bet.
 */
import { createSelector } from 'reselect';

import type { StateOf } from '@/core/store/featureState';
import { modelCache } from '@/core/store/modelCache';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import type { betsReducers } from './betsReducers';
import { UserBet } from './UserBet';

export type BetsState = StateOf<typeof betsReducers> & LocaleState;

type OfUser = { userID: string };

const userBetOf = modelCache(UserBet.fromJSON);

export const getUserBetsSelector = createSelector(
  [
    (state: BetsState, { userID }: OfUser) => state.userBetsPaginationData.get(userID)?.ids,
    (state: BetsState) => state.userBets,
    getCurrentLocale,
  ],
  (ids, records, locale) =>
    Array.from(ids ?? []).flatMap((id) => {
      // An ID whose record is absent is left out, since flatMap drops the empty array.
      const record = records.get(String(id));
      return record ? userBetOf(record, locale) : [];
    }),
);

export const getUserHasMoreBets = (state: BetsState, { userID }: OfUser) =>
  state.userBetsPaginationData.get(userID)?.hasMore ?? false;

/**
 * The last bet is taken as the oldest, so the IDs must run from newest to oldest. An empty list or
 * a null date gives undefined.
 */
export const getUserOldestBetDate = (state: BetsState, user: OfUser) =>
  getUserBetsSelector(state, user).at(-1)?.createdAt ?? undefined;
