/*
 * Loads the posts a user has written, page by page, for the fan wall tab. Both thunks use the same
 * page action, which builds the URL, parses the reply and records the user's ID with the request.
 * They differ in the start: the first page has no date, and later ones go on from the oldest post
 * in the store.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { settings } from '@/core/settings';
import type { ActionResult, Thunk } from '@/core/store/actions';
import {
  createFetchItemsPageAction,
  type PageMeta,
  type PagePayload,
  pageQuery,
} from '@/core/store/pagination';

import { getUserOldestPostDate, type UserPostsState } from './postsSelectors';
import { parseUserPosts, type UserPostRecord } from './userPostRecord';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_USER_FAN_WALL_POSTS: Async<PagePayload<UserPostRecord>, PageMeta<'userID', string>>;
  }
}

const POSTS_ENTRIES_PER_PAGE = 10;

/**
 * For user '7' the query starts with user_id=7, followed by the paging part and the list of
 * related data to include. The ID is encoded, so special characters cannot break the query.
 */
const userFanWallPostsURLFor = (userID: string | number, page: number, olderThan?: Date) =>
  `${settings.BASE_URL}profile/content_management/posts?user_id=${encodeURIComponent(userID)}` +
  `&${pageQuery(page, POSTS_ENTRIES_PER_PAGE, olderThan)}` +
  '&with=poster;images;postable.cover_image:id,url,path;postable.categories';

const fetchPage = createFetchItemsPageAction(
  UserProfileActionTypes.FETCH_USER_FAN_WALL_POSTS,
  userFanWallPostsURLFor,
  parseUserPosts,
  'userID',
);

/**
 * keepsRest is handed on unchanged to the page action, as it is for bets.
 */
export const fetchUserFanWallPosts =
  (userID: string, keepsRest?: boolean): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch(fetchPage(api, userID, undefined, keepsRest));

export const fetchMoreUserFanWallPosts =
  (userID: string): Thunk<Promise<ActionResult>, UserPostsState> =>
  (dispatch, getState, api) => {
    // Read at dispatch, after any earlier page has reached the store, so that the next request
    // continues from there instead of repeating a page.
    const olderThan = getUserOldestPostDate(getState(), { userID });
    return dispatch(fetchPage(api, userID, olderThan));
  };
