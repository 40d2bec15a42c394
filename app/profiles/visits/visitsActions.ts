/*
 * Fetches a user's check-ins page by page, newest first. Both thunks go through one page action,
 * which builds the URL, parses the answer and files it under the user's id. They differ only in
 * the date from which they ask for older check-ins.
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

import { type CheckInWithVenue, parseCheckIns } from './checkInRecord';
import { getUserOldestCheckInDate, type VisitsState } from './visitsSelectors';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_USER_CHECK_INS: Async<PagePayload<CheckInWithVenue>, PageMeta<'userID', string>>;
  }
}

const CHECK_INS_PER_PAGE = 15;

/**
 * The venue's cover image and categories are requested along with it, because the rows show them.
 */
const userCheckInsURLFor = (userID: string | number, page: number, olderThan?: Date) =>
  `${settings.BASE_URL}core/data/check_ins/?sortBy=desc&orderBy=created_at` +
  `&with=venue.cover_image:id,url,path;venue.categories&user_id=${encodeURIComponent(userID)}` +
  `&${pageQuery(page, CHECK_INS_PER_PAGE, olderThan)}`;

const fetchUserCheckInsPage = createFetchItemsPageAction(
  UserProfileActionTypes.FETCH_USER_CHECK_INS,
  userCheckInsURLFor,
  parseCheckIns,
  'userID',
);

export const fetchCheckInsForUser =
  (userID: string, keepsRest?: boolean): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch(fetchUserCheckInsPage(api, userID, undefined, keepsRest));

/**
 * The date of the last visit that can be shown marks where to go on. Without such a visit it is
 * undefined, and the request is that of a first page.
 */
export const fetchMoreCheckInsForUser =
  (userID: string): Thunk<Promise<ActionResult>, VisitsState> =>
  (dispatch, getState, api) =>
    dispatch(fetchUserCheckInsPage(api, userID, getUserOldestCheckInDate(getState(), { userID })));
