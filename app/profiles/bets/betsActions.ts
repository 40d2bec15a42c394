/*
 * Loads a user's bets page by page. One shared page action builds the URL, parses the reply and
 * marks the request with the user's ID; the two thunks differ in the date they start from. The
 * first page has no date, and later pages continue from the oldest bet already in the store.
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

import { type BetsState, getUserOldestBetDate } from './betsSelectors';
import { parseBets, type UserBetRecord } from './userBetRecord';

/**
 * Types the action's payload and meta, so that the reducers can read them after checking the
 * action's type.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_USER_BETS: Async<PagePayload<UserBetRecord>, PageMeta<'userID', string>>;
  }
}

const BETS_ENTRIES_PER_PAGE = 10;

const userBetsURLFor = (userID: string | number, page: number, olderThan?: Date) =>
  `${settings.BASE_URL}pronostic/user/list_by_user?user_id=${encodeURIComponent(userID)}` +
  `&${pageQuery(page, BETS_ENTRIES_PER_PAGE, olderThan)}`;

/**
 * The last argument has to match the key named in PageMeta above, as it says whose page a request
 * belongs to.
 */
const fetchUserBetsPage = createFetchItemsPageAction(
  UserProfileActionTypes.FETCH_USER_BETS,
  userBetsURLFor,
  parseBets,
  'userID',
);

export const fetchUserBets =
  (userID: string, keepsRest?: boolean): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch(fetchUserBetsPage(api, userID, undefined, keepsRest));

/**
 * The date is read when the thunk is dispatched, so it reflects the pages loaded by then. With no
 * bets stored it is undefined, which asks for a page without a date limit.
 */
export const fetchMoreUserBets =
  (userID: string): Thunk<Promise<ActionResult>, BetsState> =>
  (dispatch, getState, api) =>
    dispatch(fetchUserBetsPage(api, userID, getUserOldestBetDate(getState(), { userID })));
