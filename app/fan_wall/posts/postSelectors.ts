/*
 * Reads posts from the store and wraps the plain records in `FanWallPost`. A venue's list is put
 * together from its stored ids and the shared map of records, so it follows changes in either.
 */
import { createSelector } from 'reselect';

import type { StateOf } from '@/core/store/featureState';

import { listEntries } from '../entries/listEntries';
import { FanWallPost } from './FanWallPost';
import type { fanWallPostsReducers } from './fanWallPostsReducers';

export type PostsState = StateOf<typeof fanWallPostsReducers>;

type OfVenue = { venueID: number };

export const getPost = (state: PostsState, { postID }: { postID: string }) => {
  const record = state.fanWallPosts.get(postID);
  return record ? FanWallPost.fromJSON(record) : null;
};

/**
 * Undefined as long as the store has no list for the venue.
 */
export const getVenuePostPages = (state: PostsState, { venueID }: OfVenue) =>
  state.fanWallVenuePosts.get(venueID);

/** Reselect caches the result per list, so several open walls don't evict each other. */
export const getPostsForVenue = createSelector(
  [
    (state: PostsState, venue: OfVenue) => getVenuePostPages(state, venue)?.ids,
    (state: PostsState) => state.fanWallPosts,
  ],
  (ids, records) => listEntries(ids, records, FanWallPost.fromJSON),
);

/**
 * The list runs from newest to oldest, so its last post has the date where the next page starts.
 * An empty list or a missing date gives undefined.
 */
export const getVenueOldestPostDate = (state: PostsState, venue: OfVenue) =>
  getPostsForVenue(state, venue).at(-1)?.createdAt ?? undefined;
