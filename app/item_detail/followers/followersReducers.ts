/*
 * Keeps followers in two slices: a map of records shared by all items, and a page per item with
 * its ids, total and links. A fetch feeds both, while the user's own favourites and check-ins
 * update them without a new request. The selectors look up each id of a page in the shared map, so
 * an id without a record there is not shown.
 */
import { Map } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { CheckInActionTypes } from '@/core/actionTypes/CheckInActionTypes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { type PageRecords, paginationDataReducer } from '@/core/store/pagination';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';

import type { CheckInMeta, CheckInRecord } from '../checkIn/checkInApi';
import type { FollowerRecord } from './Follower';

type FollowerRecords = Map<string, FollowerRecord>;
type CheckIns = readonly CheckInRecord[];

/** The fields are picked, because the signed-in user's record also holds their tokens. */
const asFollower = (user: CurrentUserRecord): FollowerRecord => {
  // check_ins is left out, so a record made here starts without any. The names 'Camille' and
  // 'Roux' become 'Camille Roux'.
  const { id, first_name, last_name, email, avatar, created_at, username } = user;
  return { id, full_name: `${first_name} ${last_name}`, email, avatar, created_at, username };
};

/**
 * Touches the signed-in user's record only if it is already stored. Otherwise the state is
 * returned unchanged, which avoids creating a record that has check-ins but no name.
 */
const changeOwnCheckIns = (
  state: FollowerRecords,
  { currentUserId }: CheckInMeta,
  change: (checkIns: CheckIns) => CheckIns,
) => {
  const record = currentUserId && state.get(currentUserId);
  return record ? state.set(record.id, { ...record, check_ins: change(record.check_ins ?? []) }) : state;
};

/** Holds the followers of all items by user id. */
const followers = (
  state: FollowerRecords = Map(),
  { type, phase, payload, meta }: Action,
): FollowerRecords => {
  // Other phases change nothing, so a failed request leaves nothing to roll back.
  if (phase !== 'success') return state;
  switch (type) {
    case ProItemsActionTypes.FETCH_ITEM_FOLLOWERS:
      // Applies the whole page to one mutable copy instead of creating a new map for each record.
      return state.withMutations((records) => {
        for (const record of payload.data) trustySet(records, record.id, record);
      });
    // An existing record is kept, because it may hold check-ins that asFollower would lose.
    // Removing a favourite has no case here: itemFollowers drops the id, and the record may still
    // be needed for other items.
    case actionTypes.MARK_ITEM_AS_FAVORITE: {
      const user = meta.currentUser;
      return user && !state.has(user.id) ? state.set(user.id, asFollower(user)) : state;
    }
    case CheckInActionTypes.CHECK_IN_TO_VENUE:
      return changeOwnCheckIns(state, meta, (checkIns) => checkIns.concat(payload ?? []));
    case CheckInActionTypes.CHECK_OUT_FROM_VENUE: {
      // Inactive entries are dropped along with the venue that was left. Leaving venue 7 with
      // active entries for 7 and 3 and an inactive one for 5 keeps just the entry for 3.
      const leftVenueID = meta.venueId ?? meta.lastVenueId;
      return changeOwnCheckIns(state, meta, (checkIns) =>
        checkIns.filter(({ venue_id, active }) => active && venue_id !== leftVenueID),
      );
    }
    default:
      return state;
  }
};

/** Applies the user's own favourite to an item whose followers are loaded. */
const followOwnFavorite =
  (isFollowing: boolean) =>
  (state: PageRecords, { phase, meta }: Action<'MARK_ITEM_AS_FAVORITE' | 'UNMARK_ITEM_AS_FAVORITE'>) => {
    // Without a loaded page the state stays as it is, since a page made from the user's id alone
    // would pass for a loaded list.
    const page = state.get(meta.itemID);
    const userID = meta.currentUser?.id;
    if (phase !== 'success' || !page || !userID) return state;
    // A list that was fetched during the request may already have the change.
    const isListed = page.ids.includes(userID);
    // When a favourite is removed and the user is not listed, they may still be on a page that has
    // not been loaded. The total is therefore lowered as long as there are more pages.
    if (isFollowing ? isListed : !isListed && !page.hasMore) return state;
    const ids = isFollowing ? page.ids.push(userID) : page.ids.filter((id) => id !== userID);
    // The lower bound keeps a total of 0 from becoming -1.
    const totalCount = Math.max(page.totalCount + (isFollowing ? 1 : -1), 0);
    return state.set(meta.itemID, page.merge({ ids, totalCount }));
  };

const itemFollowers = paginationDataReducer({
  fetchType: ProItemsActionTypes.FETCH_ITEM_FOLLOWERS,
  keyField: 'itemID',
  extraHandlers: {
    [actionTypes.MARK_ITEM_AS_FAVORITE]: followOwnFavorite(true),
    [actionTypes.UNMARK_ITEM_AS_FAVORITE]: followOwnFavorite(false),
  },
});

export const followersReducers = {
  followers: clearedAtLogout(followers),
  itemFollowers: clearedAtLogout(itemFollowers),
};

export type FollowersState = StateOf<typeof followersReducers>;
