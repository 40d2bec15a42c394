/*
 * Keeps post records in one map by id, and next to it the ordered ids of each venue's posts.
 * Records from walls, profiles and single requests meet in the map, so a change to a post shows
 * wherever it is listed. A fetched record is skipped when the store has something newer, and a
 * request that finds its post gone removes it. Comment actions pass through here as well, since
 * they change a post's count.
 */
import { Map } from 'immutable';

import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import { MatchingActionTypes } from '@/core/actionTypes/MatchingActionTypes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { isNewerInStore } from '@/core/store/newerInStore';
import { type PageRecords, paginationDataReducer } from '@/core/store/pagination';
import { handleSuccess } from '@/core/store/requestState';

import {
  changeEntry,
  handleLike,
  storeEntries,
  turnedOutGone,
  wasDeleted,
  wasReported,
  withOwnLike,
} from '../entries/entryChanges';
import { authorKey, postKey } from '../entries/entryKeys';
import type { PostRecord } from './postParser';

type Posts = Map<string, PostRecord>;

/**
 * A profile's posts come with their venue and their count of updates, which other reducers store. With them a post
 * would look changed whenever it arrives from the other list.
 */
const storePosts = (posts: Posts, records: (PostRecord & { update_count?: number })[]) =>
  storeEntries(
    posts,
    records.map(({ postable: _venue, update_count: _count, ...post }) => post),
  );

/**
 * Stops at zero: a count of 3 becomes 2, but a count of 0 stays 0 when a comment is removed that
 * it never included.
 */
const countComment = (posts: Posts, postID: string, step: 1 | -1) =>
  changeEntry(posts, postID, (post) => ({ comments_quantity: Math.max(post.comments_quantity + step, 0) }));

/** Several presses can find the same comment gone, so the server's count has the last word. */
const countGoneComment = (posts: Posts, postID: string) =>
  changeEntry(countComment(posts, postID, -1), postID, () => ({ is_count_outdated: true }) as const);

/** The blocked user may have commented on any post. */
const hideAuthor = (posts: Posts, authorID: string): Posts =>
  posts
    .filter(({ poster }) => poster.id !== authorID)
    .map((post) => (post.comments_quantity > 0 ? { ...post, is_count_outdated: true } : post));

/** Holds the posts of all walls and profiles. */
const fanWallPosts = (state: Posts = Map(), action: Action): Posts => {
  switch (action.type) {
    // A page can be older than a change made while it was loading. Posts that were changed
    // meanwhile, or whose author was, are left out one by one, and the rest of the page is stored.
    case types.FAN_WALL_FETCH_VENUE_POSTS:
    case UserProfileActionTypes.FETCH_USER_FAN_WALL_POSTS:
      if (action.phase !== 'success') return state;
      return storePosts(
        state,
        action.payload.data.filter(
          ({ id, poster }) => !isNewerInStore(action, postKey(id), authorKey(poster.id)),
        ),
      );
    case types.FAN_WALL_UPLOAD_POST:
      return handleSuccess(state, action, (posts, post) => storePosts(posts, [post]));
    // A late answer must not undo a newer change, so it is dropped as a whole. A failure matters
    // here just when it shows that the post is gone.
    case types.FAN_WALL_FETCH_POST:
      if (action.phase === 'success')
        return isNewerInStore(action, postKey(action.meta.postID))
          ? state
          : storePosts(state, [action.payload]);
      return turnedOutGone(action) ? state.delete(action.meta.postID) : state;
    case types.FAN_WALL_EDIT_POST:
      if (action.phase === 'success') return storePosts(state, [withOwnLike(state, action.payload)]);
      return turnedOutGone(action) ? state.delete(action.meta.postID) : state;
    case types.FAN_WALL_DELETE_POST:
      return wasDeleted(action) ? state.delete(action.meta.postID) : state;
    case types.FAN_WALL_LIKE_POST:
    case types.FAN_WALL_UNLIKE_POST:
      return handleLike(state, action.meta.postID, action, action.type === types.FAN_WALL_LIKE_POST);
    // Commenting can also reveal that the post is gone, and then the post goes instead of being
    // counted up.
    case types.FAN_WALL_CREATE_COMMENT:
      if (action.phase === 'success') return countComment(state, action.meta.postID, 1);
      return turnedOutGone(action) ? state.delete(action.meta.postID) : state;
    // A deleted or reported comment leaves the count, while an edit or a like touches it just when
    // the comment turns out to be gone. From a count of 4, a successful deletion gives 3, and a
    // like that finds no comment gives 3 and marks the count as outdated.
    case types.FAN_WALL_DELETE_COMMENT:
    case types.FAN_WALL_SUBMIT_REPORT_COMMENT:
    case types.FAN_WALL_EDIT_COMMENT:
    case types.FAN_WALL_LIKE_COMMENT:
    case types.FAN_WALL_UNLIKE_COMMENT: {
      const { postID } = action.meta;
      const isReport = action.type === types.FAN_WALL_SUBMIT_REPORT_COMMENT;
      // The phase check keeps a successful report out of this branch, so that it reaches the plain
      // step below. Returning here also prevents one action from lowering the count twice.
      if (isReport ? action.phase === 'failure' && wasReported(action) : turnedOutGone(action))
        return countGoneComment(state, postID);
      // Edits and likes that succeed end here with the state unchanged.
      const isRemoved = isReport || action.type === types.FAN_WALL_DELETE_COMMENT;
      return isRemoved && action.phase === 'success' ? countComment(state, postID, -1) : state;
    }
    case types.FAN_WALL_SUBMIT_REPORT_POST:
      return wasReported(action) ? state.delete(action.meta.postID) : state;
    // Reporting a user and blocking one have the same effect on the posts, but carry the id under
    // different names in `meta`.
    case types.FAN_WALL_SUBMIT_REPORT_USER:
      return wasReported(action) ? hideAuthor(state, action.meta.authorID) : state;
    case MatchingActionTypes.BLOCK_PAIRVO_USER:
      return action.phase === 'success' ? hideAuthor(state, action.meta.userID) : state;
    default:
      return state;
  }
};

/**
 * Takes the id out of the venue's list when a request finds the post gone, in step with the map
 * above, which drops the record for the same three actions.
 */
const removePostIfGone = (
  lists: PageRecords,
  action: Action<'FAN_WALL_FETCH_POST' | 'FAN_WALL_EDIT_POST' | 'FAN_WALL_CREATE_COMMENT'>,
) => {
  const { venueID, postID } = action.meta;
  const list = lists.get(venueID);
  // A post opened from elsewhere may belong to a venue whose list was never loaded. Returning the
  // same object then avoids a needless change.
  if (!list || !turnedOutGone(action)) return lists;
  const ids = list.ids.filter((id) => id !== postID);
  return lists.set(venueID, list.set('ids', ids));
};

/**
 * The shared reducer covers loading, adding, deleting and reporting by the action types named
 * here. The extra handlers add the requests that can find a post gone without being meant to
 * remove it.
 */
const fanWallVenuePosts = paginationDataReducer({
  fetchType: types.FAN_WALL_FETCH_VENUE_POSTS,
  addType: types.FAN_WALL_UPLOAD_POST,
  deleteType: types.FAN_WALL_DELETE_POST,
  reportType: types.FAN_WALL_SUBMIT_REPORT_POST,
  keyField: 'venueID',
  idField: 'postID',
  extraHandlers: {
    [types.FAN_WALL_FETCH_POST]: removePostIfGone,
    [types.FAN_WALL_EDIT_POST]: removePostIfGone,
    [types.FAN_WALL_CREATE_COMMENT]: removePostIfGone,
  },
});

/** Posts carry the user's likes, so they must not outlive the session. */
export const fanWallPostsReducers = {
  fanWallPosts: clearedAtLogout(fanWallPosts),
  fanWallVenuePosts: clearedAtLogout(fanWallVenuePosts),
};
