/*
 * Reads match requests from the store and hands them to screens and thunks as models. Records are
 * kept once, in a map by id, while each list holds only ids and page details, so a changed record
 * shows in every list that names it. The request that counts between two people is picked from the
 * same map.
 */
import { createSelector } from 'reselect';

import { modelCache } from '@/core/store/modelCache';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import { MatchRequest, type MatchRequestRecord } from '@/core/user/MatchRequest';

import type { PairvoState } from '../pairvoReducer';
import type { MatchListKey } from './matchSections';

type OfList = { listKey: MatchListKey };

const matchRequestOf = modelCache((record: MatchRequestRecord) => MatchRequest.fromJSON(record));

export const getMatchRequests = (state: PairvoState) => state.pairvo.matchRequests;

/** The map also holds other people's public matches, and rejected requests beside the ones that followed them. */
export const currentMatchRequestFor = createSelector(
  [
    getMatchRequests,
    getCurrentUserID,
    (_: PairvoState & CurrentUserState, { userID }: { userID?: string }) => userID,
  ],
  (requests, ownID, userID) => {
    // Either of the two may have asked. Without a `userID` nothing fits, and the result is null.
    const between = requests.filter(
      ({ requester_user_id: from, receiver_user_id: to }) =>
        (from === ownID && to === userID) || (from === userID && to === ownID),
    );
    const standing = between.filter(({ status }) => status !== 'rejected');
    // A pending request 5 wins over a rejected 8. If both were rejected, the newer one, 8, is
    // taken.
    const newest = (standing.isEmpty() ? between : standing).maxBy(({ id }) => id);
    return newest ? matchRequestOf(newest) : null;
  },
);

export const getPaginatedMatchesForSection = (state: PairvoState, { listKey }: OfList) =>
  state.pairvo.matchesListPaginated.get(listKey);

export const getMatchesList = createSelector(
  [getPaginatedMatchesForSection, getMatchRequests],
  (list, requests) =>
    list?.ids.toArray().flatMap((id) => {
      // The map is keyed by numbers, so the id is converted first. An id without a record is
      // dropped from the list by the empty array.
      const record = requests.get(Number(id));
      return (record && matchRequestOf(record)) ?? [];
    }),
);

/**
 * For a list that was never loaded, `hasMore` is undefined and the page details are absent, so
 * callers supply their own defaults.
 */
export const getMatchesPaginationInfo = createSelector([getPaginatedMatchesForSection], (list) => ({
  hasMore: list?.hasMore,
  ...list?.info,
}));

/** While this holds, the buttons for the match with this person are disabled, wherever they show. */
export const isChangingMatchRequest = (
  { pairvo }: PairvoState,
  { userID = '', matchID = 0 }: { userID?: string; matchID?: number },
) =>
  [
    pairvo.sendMatchRequestStatus.get(userID),
    pairvo.updateMatchRequestStatus.get(matchID),
    pairvo.blockPairvoUserStatus.get(userID),
    pairvo.unblockPairvoUserStatus.get(matchID),
  ].some((request) => request?.sending);
