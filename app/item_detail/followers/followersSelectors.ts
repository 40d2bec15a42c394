/*
 * Reads an item's followers from the two slices. The list selector joins the ids of the item's
 * page with the shared records and turns them into Follower models, while the others read the page
 * itself and have a fallback for when it is absent.
 */
import { createSelector } from 'reselect';

import { compareDesc } from '@/core/collections/comparators';
import { modelCache } from '@/core/store/modelCache';

import { Follower } from './Follower';
import type { FollowersState } from './followersReducers';

type WithItemID = { itemID: number };

const getPage = (state: FollowersState, { itemID }: WithItemID) => state.itemFollowers.get(itemID);

/**
 * Returns 0 for an empty list as well as for one that has not loaded; isKnownToHaveNoFollowers
 * tells the two apart.
 */
export const getTotalFollowers = (state: FollowersState, props: WithItemID) =>
  getPage(state, props)?.totalCount ?? 0;

/** While the followers haven't loaded, nobody knows. */
export const isKnownToHaveNoFollowers = (state: FollowersState, props: WithItemID) =>
  getPage(state, props)?.totalCount === 0;

export const getNextPageFollowersURL = (state: FollowersState, props: WithItemID) =>
  getPage(state, props)?.links?.next_page_url ?? undefined;

/**
 * The link is required besides the flag, because fetchMoreFollowersForItem needs it to reach the
 * next page.
 */
export const getItemHasMoreFollowers = (state: FollowersState, props: WithItemID) =>
  !!getPage(state, props)?.hasMore && !!getNextPageFollowersURL(state, props);

/**
 * FollowersButton compares models by identity, so it relies on getting the same model again for an
 * unchanged record.
 */
const followerOf = modelCache(Follower.fromJSON);

/** Returns the loaded followers with the most check-ins first, and otherwise in the server's order. */
export const getItemFollowersListData = createSelector(
  [
    (state: FollowersState, props: WithItemID) => getPage(state, props)?.ids,
    (state: FollowersState) => state.followers,
  ],
  (ids, records): readonly Follower[] =>
    Array.from(ids ?? [], (id) => records.get(id as string))
      .filter((record) => !!record)
      .map((record) => followerOf(record))
      .sort((a, b) => compareDesc(a.checkIns.length, b.checkIns.length)),
);
