/*
 * Holds the requests that read, create, edit, delete and like the comments of a post, and declares
 * the shapes of their actions. A change is dispatched together with its promise, and the reducers
 * act on its phases and its meta. Its result is also handed to a check for outages, which can read
 * the comments again and, except after a deletion, ask the store whether the change has arrived.
 * That check is not awaited, so the caller gets the result without waiting for it.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import { type ApiClient, withIdempotencyKey } from '@/core/http/ApiClient';
import type { ApiResponse } from '@/core/http/ApiResponse';
import type { ActionResult, Thunk } from '@/core/store/actions';
import {
  createFetchItemsPageAction,
  isLoaded,
  type PageMeta,
  type PagePayload,
} from '@/core/store/pagination';
import { readAfterOutage } from '@/core/store/readAfterOutage';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import { randomID } from '@/platform/randomID';
import { verifyAfterOutage } from '@/screen/banners/verifyAfterOutage';

import { commentKey, likeKey, postKey } from '../entries/entryKeys';
import { commentURLFor, postCommentsBaseURL, postCommentsURLFor } from '../fanWallURLs';
import { fetchPost } from '../posts/fanWallPostsActions';
import { type CommentAttempt, type CommentDraftsState, getCommentDraft } from './commentDrafts';
import { type CommentRecord, parseComment, parseComments } from './commentParser';
import {
  type CommentsState,
  getComment,
  getCommentPages,
  getCommentsForPost,
  getPostOldestCommentDate,
} from './commentSelectors';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FAN_WALL_FETCH_POST_COMMENTS: Async<PagePayload<CommentRecord>, PageMeta<'postID', string>>;
    /**
     * The attempt travels in the meta, so whoever handles the action can tell which try at sending
     * it belongs to.
     */
    FAN_WALL_CREATE_COMMENT: Async<
      CommentRecord,
      { venueID: number; postID: string; attempt: CommentAttempt }
    >;
    FAN_WALL_EDIT_COMMENT: Async<CommentRecord, { venueID: number; postID: string; commentID: string }>;
    FAN_WALL_DELETE_COMMENT: Async<string, { postID: string; commentID: string }>;
    FAN_WALL_LIKE_COMMENT: Async<unknown, { postID: string; commentID: string }>;
    FAN_WALL_UNLIKE_COMMENT: Async<unknown, { postID: string; commentID: string }>;
  }
}

type Request = Thunk<Promise<ActionResult>, CommentsState>;

const readComment = ({ json }: ApiResponse) => parseComment(json.data);

/**
 * Both the first page and later ones come through here, and they differ only in the cursor.
 * Without a date the newest comments are requested.
 */
const fetchCommentsForPostPage = (
  api: ApiClient,
  postID: string,
  venueID: number,
  isAnEvent: boolean,
  olderThan?: Date,
) =>
  createFetchItemsPageAction(
    types.FAN_WALL_FETCH_POST_COMMENTS,
    (_, page, cursor?: Date) => postCommentsURLFor(postID, venueID, isAnEvent, page, cursor),
    parseComments,
    'postID',
  )(api, postID, olderThan);

export const fetchCommentsForPost =
  (postID: string, venueID: number, isAnEvent: boolean): Request =>
  (dispatch, _getState, api) =>
    dispatch(fetchCommentsForPostPage(api, postID, venueID, isAnEvent));

export const fetchMoreCommentsForPost =
  (postID: string, venueID: number, isAnEvent: boolean): Request =>
  (dispatch, getState, api) => {
    // The cursor is read from the store at the moment of the call, so it takes in the pages that
    // have arrived by then.
    const olderThan = getPostOldestCommentDate(getState(), { postID });
    return dispatch(fetchCommentsForPostPage(api, postID, venueID, isAnEvent, olderThan));
  };

/** No request returns a single comment, so this one asks for the page that begins with it. */
const fetchPageFromComment =
  (postID: string, venueID: number, isAnEvent: boolean, commentID: string): Request =>
  (dispatch, getState, api) => {
    const createdAt = getComment(getState(), { commentID })?.createdAt;
    // A page holds what is older than its cursor, so the comment's own date would leave it out.
    // For a comment created at 500 ms past the second, the cursor is 501 ms. A comment that is not
    // stored or has no date gives no cursor, and the first page is read.
    const cursor = createdAt ? new Date(createdAt.getTime() + 1) : undefined;
    return dispatch(fetchCommentsForPostPage(api, postID, venueID, isAnEvent, cursor));
  };

/**
 * Describes a first try at sending: a random key, the sender, and the date after which the new
 * comment must have been created.
 */
const newAttempt = (state: CommentsState & CurrentUserState, postID: string): CommentAttempt => {
  const newest = getCommentsForPost(state, { postID })[0]?.createdAt ?? undefined;
  // With no comments, a loaded list proves that the post had none, so the date is the start of
  // 1970 and any comment is later. When the list was never loaded the date stays undefined,
  // because older comments may exist that the store doesn't know.
  const after = newest ?? (isLoaded(getCommentPages(state, { postID })) ? new Date(0) : undefined);
  return { key: randomID(), userID: getCurrentUserID(state), after };
};

export const createCommentForPost =
  (
    venueID: number,
    isAnEvent: boolean,
    postID: string,
    body: string,
  ): Thunk<Promise<ActionResult>, CommentsState & CommentDraftsState & CurrentUserState> =>
  async (dispatch, getState, api) => {
    const comment = { commentable_id: postID, commentable_type: 'post', body };
    const getDraft = () => getCommentDraft(getState(), { key: postKey(postID) });
    // A draft that was sent before keeps its attempt. Sending it again repeats the same
    // idempotency key, by which the server can recognise a request it has already handled instead
    // of adding a second comment.
    const attempt = getDraft()?.attempt ?? newAttempt(getState(), postID);
    const headers = withIdempotencyKey({}, attempt.key);
    const result = await dispatch({
      type: types.FAN_WALL_CREATE_COMMENT,
      promise: api.post(postCommentsBaseURL(postID, venueID, isAnEvent), comment, headers).then(readComment),
      meta: { venueID, postID, attempt },
      changes: [postKey(postID)],
    });
    // A draft that is gone means that its comment has arrived. The state is read anew on each
    // call, because the answer can change while the comments are being read.
    const hasArrived = () => !getDraft();
    const readComments = async () => {
      const reading = await dispatch(fetchCommentsForPost(postID, venueID, isAnEvent));
      // The post doesn't count such a comment yet.
      if (hasArrived()) void dispatch(fetchPost(postID, venueID, isAnEvent));
      return reading;
    };
    void dispatch(verifyAfterOutage(result, readComments, hasArrived));
    return result;
  };

export const editComment =
  (venueID: number, isAnEvent: boolean, postID: string, commentID: string, body: string): Request =>
  async (dispatch, getState, api) => {
    // The request is already on its way when this action is dispatched, since the promise is made
    // while the object is built.
    const result = await dispatch({
      type: types.FAN_WALL_EDIT_COMMENT,
      promise: api.put(commentURLFor(venueID, isAnEvent, postID, commentID), { body }).then(readComment),
      meta: { venueID, postID, commentID },
      changes: [commentKey(commentID)],
    });
    const readComments = () => dispatch(fetchPageFromComment(postID, venueID, isAnEvent, commentID));
    // Spaces at the ends are ignored, so "Hi " counts as saved when the store has "Hi". A comment
    // that is missing from the store never counts as saved.
    const hasArrived = () => getComment(getState(), { commentID })?.body.trim() === body.trim();
    void dispatch(verifyAfterOutage(result, readComments, hasArrived));
    return result;
  };

export const deleteComment =
  (commentID: string, postID: string, venueID: number, isAnEvent: boolean): Request =>
  async (dispatch, _getState, api) => {
    const result = await dispatch({
      type: types.FAN_WALL_DELETE_COMMENT,
      promise: api.delete(commentURLFor(venueID, isAnEvent, postID, commentID)).then(() => commentID),
      meta: { postID, commentID },
      changes: [commentKey(commentID), postKey(postID)],
    });
    const readAgain = () => {
      // It counts the comments.
      void dispatch(fetchPost(postID, venueID, isAnEvent));
      return dispatch(fetchCommentsForPost(postID, venueID, isAnEvent));
    };
    // There is no test of arrival here: the list and the post are simply read again, and the list
    // shows whether the comment is still there.
    void dispatch(readAfterOutage(result, readAgain));
    return result;
  };

/**
 * Makes both actions. The path ends the URL and also tells which state of the like to expect
 * afterwards.
 */
const createLikeAction =
  (type: 'FAN_WALL_LIKE_COMMENT' | 'FAN_WALL_UNLIKE_COMMENT', path: 'like' | 'unlike') =>
  (venueID: number, isAnEvent: boolean, postID: string, commentID: string): Request =>
  async (dispatch, getState, api) => {
    const result = await dispatch({
      type,
      // This is a function, unlike in the other changes, so building the action sends nothing yet.
      // The request starts when the function is called.
      promise: () => api.patch(`${commentURLFor(venueID, isAnEvent, postID, commentID)}/${path}`),
      meta: { postID, commentID },
      changes: [commentKey(commentID), likeKey(commentID)],
    });
    const readComments = () => dispatch(fetchPageFromComment(postID, venueID, isAnEvent, commentID));
    // For a comment that is not stored, undefined equals neither true nor false, so neither a like
    // nor an unlike is taken as arrived.
    const hasArrived = () => getComment(getState(), { commentID })?.userHasLiked === (path === 'like');
    void dispatch(verifyAfterOutage(result, readComments, hasArrived));
    return result;
  };

export const likeComment = createLikeAction(types.FAN_WALL_LIKE_COMMENT, 'like');
export const unlikeComment = createLikeAction(types.FAN_WALL_UNLIKE_COMMENT, 'unlike');
