/*
 * Creates the thunks that read and change fan wall posts on the server. Each one dispatches an
 * action with a promise and with `meta` that tells the reducers which venue or post is meant. The
 * changing ones, apart from the upload, also list the keys of what they change, against which the
 * reducers compare fetched posts. Uploads, edits, deletions and likes have a follow-up for the
 * case that an outage hides their outcome: they read from the server again.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import type { ApiClient } from '@/core/http/ApiClient';
import type { ApiResponse } from '@/core/http/ApiResponse';
import type { OpenForm } from '@/core/http/OpenForm';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { createFetchItemsPageAction, type PageMeta, type PagePayload } from '@/core/store/pagination';
import { readAfterOutage } from '@/core/store/readAfterOutage';
import { takeLatest } from '@/core/store/takeLatest';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import type { PickedImage } from '@/platform/mediaPicker';
import { verifyAfterOutage } from '@/screen/banners/verifyAfterOutage';

import { likeKey, postKey, postUpdatesKey } from '../entries/entryKeys';
import { markPostAsReadURLFor, venuePostsBaseURL, venuePostsURLFor, venuePostURLFor } from '../fanWallURLs';
import { parsePost, parsePosts, type PostRecord, serializePost } from './postParser';
import { getPost, getVenueOldestPostDate, type PostsState } from './postSelectors';

/**
 * Merges the post actions into the app-wide map of action types, giving each its payload first and
 * its `meta` second. The reducers get their types for `action.payload` and `action.meta` from
 * here.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FAN_WALL_FETCH_VENUE_POSTS: Async<PagePayload<PostRecord>, PageMeta<'venueID', number>>;
    FAN_WALL_FETCH_POST: Async<PostRecord, PostMeta>;
    FAN_WALL_UPLOAD_POST: Async<PostRecord, { venueID: number }>;
    FAN_WALL_EDIT_POST: Async<PostRecord, PostMeta>;
    FAN_WALL_DELETE_POST: Async<unknown, PostMeta>;
    FAN_WALL_LIKE_POST: Async<unknown, PostMeta>;
    FAN_WALL_UNLIKE_POST: Async<unknown, PostMeta>;
    FAN_WALL_MARK_POST_AS_READ: Async<unknown, { postID: string; userID: string | null }>;
  }
}

type PostMeta = { venueID: number; postID: string };

/**
 * The state covers the posts, for the cursor and the checks after an outage, and the current user,
 * for marking a post as read.
 */
type Request = Thunk<Promise<ActionResult>, PostsState & CurrentUserState>;

const MULTIPART = { 'Content-Type': 'multipart/form-data' };

const readPost = ({ json }: ApiResponse) => parsePost(json.data);

/**
 * Without `olderThan` this asks for the newest posts, and with it for the page that follows that
 * date. The URL builder ignores its first argument because the venue's id and kind are already at
 * hand here.
 */
const fetchPostsPageForVenue = (api: ApiClient, venueID: number, isAnEvent: boolean, olderThan?: Date) =>
  createFetchItemsPageAction(
    types.FAN_WALL_FETCH_VENUE_POSTS,
    (_, page, cursor?: Date) => venuePostsURLFor(venueID, isAnEvent, page, cursor),
    parsePosts,
    'venueID',
  )(api, venueID, olderThan);

export const fetchPostsForVenue =
  (venueID: number, isAnEvent: boolean): Request =>
  (dispatch, _getState, api) =>
    dispatch(fetchPostsPageForVenue(api, venueID, isAnEvent));

export const fetchMorePostsForVenue =
  (venueID: number, isAnEvent: boolean): Request =>
  (dispatch, getState, api) => {
    // Read at the time of the dispatch, so each further page continues from the last post now in
    // the list. With an empty list it is undefined, and the request equals that of the first page.
    const olderThan = getVenueOldestPostDate(getState(), { venueID });
    return dispatch(fetchPostsPageForVenue(api, venueID, isAnEvent, olderThan));
  };

export const fetchPost =
  (postID: string, venueID: number, isAnEvent: boolean): Request =>
  (dispatch, _getState, api) => {
    const promise = api.get(venuePostURLFor(venueID, isAnEvent, postID)).then(readPost);
    const request = { type: types.FAN_WALL_FETCH_POST, promise, meta: { venueID, postID } };
    // The key is the post's id, so requests for two different posts don't compete with each other.
    return dispatch(takeLatest(request, { key: postID }));
  };

export const uploadPost =
  (venueID: number, isAnEvent: boolean, body: string, images: PickedImage[], form?: OpenForm): Request =>
  async (dispatch, _getState, api) => {
    const result = await dispatch({
      type: types.FAN_WALL_UPLOAD_POST,
      promise: api
        .post(venuePostsBaseURL(venueID, isAnEvent), serializePost(body, images), MULTIPART, form)
        .then(readPost),
      meta: { venueID },
    });
    // Reads the venue's first page, since a post whose upload got no answer has no id to ask for.
    // It isn't awaited, so the caller gets its result at once.
    void dispatch(readAfterOutage(result, () => dispatch(fetchPostsForVenue(venueID, isAnEvent))));
    return result;
  };

/** An undefined text stays. `images` are only the new photos. Stored ones stay unless `detachedImageIDs` has their ids. */
export const editPost =
  (
    venueID: number,
    isAnEvent: boolean,
    postID: string,
    body: string | undefined,
    images: PickedImage[],
    detachedImageIDs: unknown[],
    form?: OpenForm,
  ): Request =>
  async (dispatch, _getState, api) => {
    const result = await dispatch({
      type: types.FAN_WALL_EDIT_POST,
      promise: api
        .post(
          venuePostURLFor(venueID, isAnEvent, postID),
          serializePost(body, images, detachedImageIDs),
          MULTIPART,
          form,
        )
        .then(readPost),
      meta: { venueID, postID },
      changes: [postKey(postID)],
    });
    const readPostAgain = () =>
      void dispatch(readAfterOutage(result, () => dispatch(fetchPost(postID, venueID, isAnEvent))));
    // The open form no longer sends a text that it finds stored. New photos would then count as another edit, and be added
    // twice.
    const isOpen = form?.discarded && !form.discarded.aborted;
    // With an open form and two new photos, the read waits until the form is discarded. With no
    // new photos, no form, or a form already discarded, it starts right away.
    if (isOpen && images.length > 0) form.discarded.addEventListener('abort', readPostAgain);
    else readPostAgain();
    return result;
  };

export const deletePost =
  (postID: string, venueID: number, isAnEvent: boolean): Request =>
  async (dispatch, getState, api) => {
    const result = await dispatch({
      type: types.FAN_WALL_DELETE_POST,
      promise: api.delete(venuePostURLFor(venueID, isAnEvent, postID)),
      meta: { venueID, postID },
      changes: [postKey(postID)],
    });
    const readAgain = () => dispatch(fetchPost(postID, venueID, isAnEvent));
    // Looks into the store when it is called, not now. If the deletion did reach the server,
    // reading the post again finds it gone, the reducer removes it, and this becomes true.
    const hasArrived = () => !getPost(getState(), { postID });
    void dispatch(verifyAfterOutage(result, readAgain, hasArrived));
    return result;
  };

/**
 * Builds both like actions. `path` is the end of the URL and also tells which state counts as
 * success afterwards. The venue comes first in the arguments here, while `fetchPost` and
 * `deletePost` start with the post's id.
 */
const createLikeAction =
  (type: 'FAN_WALL_LIKE_POST' | 'FAN_WALL_UNLIKE_POST', path: 'like' | 'unlike') =>
  (venueID: number, isAnEvent: boolean, postID: string): Request =>
  async (dispatch, getState, api) => {
    const result = await dispatch({
      type,
      // A function and not a running promise, so creating the action doesn't send the request yet.
      promise: () => api.patch(`${venuePostURLFor(venueID, isAnEvent, postID)}/${path}`),
      meta: { venueID, postID },
      changes: [postKey(postID), likeKey(postID)],
    });
    const readAgain = () => dispatch(fetchPost(postID, venueID, isAnEvent));
    // After 'like' the post must be liked, and after 'unlike' it must not be. For a post that has
    // left the store the left side is undefined, which equals neither, so the change doesn't count
    // as arrived.
    const hasArrived = () => getPost(getState(), { postID })?.userHasLiked === (path === 'like');
    void dispatch(verifyAfterOutage(result, readAgain, hasArrived));
    return result;
  };

export const likePost = createLikeAction(types.FAN_WALL_LIKE_POST, 'like');
export const unlikePost = createLikeAction(types.FAN_WALL_UNLIKE_POST, 'unlike');

/** Tells the server that the author has seen the new likes and comments of their post. */
export const markPostAsRead =
  (postID: string): Request =>
  (dispatch, getState, api) =>
    dispatch({
      type: types.FAN_WALL_MARK_POST_AS_READ,
      promise: api.post(markPostAsReadURLFor(postID)),
      meta: { postID, userID: getCurrentUserID(getState()) },
      changes: [postUpdatesKey(postID)],
    });
