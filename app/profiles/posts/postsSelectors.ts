/*
 * Reads one user's posts from the store, together with their update counts and the date of the
 * oldest one loaded. The user's page record supplies the ids and the fan wall's state supplies the
 * records, which are joined into post objects.
 */
import { createSelector } from 'reselect';

import { type CatalogueState, getItemLookup } from '@/catalogue/itemsStore/itemsSelectors';
import type { StateOf } from '@/core/store/featureState';
import { listEntries } from '@/fan_wall/entries/listEntries';
import { FanWallPost } from '@/fan_wall/posts/FanWallPost';
import type { PostsState } from '@/fan_wall/posts/postSelectors';

import type { postsReducers } from './postsReducers';

export type UserPostsState = StateOf<typeof postsReducers> & PostsState & CatalogueState;

type OfUser = { userID: string };

export const getUserPostPages = (state: UserPostsState, { userID }: OfUser) =>
  state.userFanWallPosts.get(userID);

/** A post can't be shown without its venue. */
export const getUserPostsSelector = createSelector(
  [
    (state: UserPostsState, user: OfUser) => getUserPostPages(state, user)?.ids,
    (state: UserPostsState) => state.fanWallPosts,
    getItemLookup,
  ],
  (ids, records, itemWithID) =>
    listEntries(ids, records, FanWallPost.fromJSON).filter(({ venueID }) => itemWithID(venueID) !== null),
);

/**
 * Undefined stands for no updates, since the reducer stores just the counts above 0.
 */
export const getUserPostUpdatesSelector = (
  state: UserPostsState,
  { userID, postID }: OfUser & { postID: string },
) => state.userFanWallPostUpdates.get(userID)?.get(postID);

/**
 * The last entry is taken as the oldest, which relies on ids that run from newest to oldest. An
 * empty list gives undefined.
 */
export const getUserOldestPostDate = (state: UserPostsState, user: OfUser) =>
  getUserPostsSelector(state, user).at(-1)?.createdAt ?? undefined;
