/*
 * Reads comments from the store and turns them into models. Records are stored once by id, while
 * each post has only a list of ids, so `getCommentsForPost` joins the two.
 */
import { createSelector } from 'reselect';

import type { StateOf } from '@/core/store/featureState';

import { listEntries } from '../entries/listEntries';
import { FanWallComment } from './FanWallComment';
import type { fanWallCommentsReducers } from './fanWallCommentsReducers';

export type CommentsState = StateOf<typeof fanWallCommentsReducers>;

type OfPost = { postID: string };

export const getComment = (state: CommentsState, { commentID }: { commentID: string }) => {
  const record = state.fanWallComments.get(commentID);
  return record ? FanWallComment.fromJSON(record) : null;
};

export const getCommentPages = (state: CommentsState, { postID }: OfPost) =>
  state.fanWallPostComments.get(postID);

/**
 * It takes the ids instead of the whole page state, so a change to other paging data does not
 * rebuild the list.
 */
export const getCommentsForPost = createSelector(
  [
    (state: CommentsState, post: OfPost) => getCommentPages(state, post)?.ids,
    (state: CommentsState) => state.fanWallComments,
  ],
  (ids, records) => listEntries(ids, records, FanWallComment.fromJSON),
);

/**
 * This relies on the last comment in the list being the oldest. An empty list or a missing date
 * gives undefined.
 */
export const getPostOldestCommentDate = (state: CommentsState, post: OfPost) =>
  getCommentsForPost(state, post).at(-1)?.createdAt ?? undefined;
