/*
 * Creates the actions that read and reset the match lists, count what is unseen and mark sections
 * as seen. The signed-in user's sections and another user's public matches are both fetched as
 * `FETCH_MATCH_LISTS`, told apart by the list key in `tabSection`, so the same reducers serve
 * both. The requests are thunks that get the API client as their third argument and dispatch an
 * action whose promise holds the response.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { MatchingActionTypes } from '@/core/actionTypes/MatchingActionTypes';
import type { ApiClient } from '@/core/http/ApiClient';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { createFetchItemsPageAction, type PageMeta, type PagePayload } from '@/core/store/pagination';
import { takeLatest } from '@/core/store/takeLatest';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';

import {
  listMatchesFromProfileUrl,
  listMatchRequestsUrl,
  markAsSeenUrl,
  requestUnseenUrl,
} from '../pairvoURLs';
import { parseMatchRequests } from './matchRequestRecord';
import { COUNTED_SECTIONS, type MatchListKey, type MatchSection, publicMatchesOf } from './matchSections';

/**
 * Merging into the shared interface lets the reducers know the payload and meta of these actions
 * from their type.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_MATCH_LISTS: Async<PagePayload<MatchRequestRecord>, PageMeta<'tabSection', MatchListKey>>;
    RESET_MATCH_LIST: Plain<{ tabSection: MatchListKey }>;
    /**
     * The counts are passed on as they came in the JSON, hence `unknown`. `newMatchesCounters`
     * turns them into numbers.
     */
    COUNT_UNSEEN_MATCHES: Async<Partial<Record<MatchSection, unknown>> | undefined>;
    MARK_AS_SEEN_MATCHES: Async<unknown, { tabSections: readonly MatchSection[] }>;
  }
}

type Request = Thunk<Promise<ActionResult>>;

const { FETCH_MATCH_LISTS } = MatchingActionTypes;

/**
 * The response holds the page under the section's own name. Only later pages are named in the last
 * argument: page 3 gives '3', and page 1 gives undefined.
 */
const fetchMatchesListPageFunction = (
  api: ApiClient,
  section: MatchSection,
  page: number,
  searchText: string,
) =>
  createFetchItemsPageAction(
    FETCH_MATCH_LISTS,
    () => listMatchRequestsUrl(section, page, searchText),
    parseMatchRequests,
    'tabSection',
    ({ json }) => json[section],
  )(api, section, page > 1 ? String(page) : undefined);

/** The server sends another user's matches all at once, without page information. */
const fetchProfileMatchesPageFunction = (api: ApiClient, userID: string) =>
  createFetchItemsPageAction(
    FETCH_MATCH_LISTS,
    () => listMatchesFromProfileUrl(userID, 1),
    parseMatchRequests,
    'tabSection',
    ({ json }) => {
      // The entries are parsed here because the page information is made from their number. Seven
      // matches become seven records on page 1 of 1, so there is no further page to ask for.
      const data = parseMatchRequests(json.data);
      return {
        data,
        meta: { total_records: data.length, per_page: data.length, current_page: 1, total_pages: 1 },
      };
    },
  )(api, publicMatchesOf(userID));

type PageRequest = { type: MatchSection; page?: number; searchText?: string; userID?: string };

/**
 * With a `userID` the type, page and search text have no effect, since that list is read whole.
 */
export const fetchMatchesListPage =
  ({ type, page = 1, searchText = '', userID }: PageRequest): Request =>
  (dispatch, _getState, api) =>
    dispatch(
      userID
        ? fetchProfileMatchesPageFunction(api, userID)
        : fetchMatchesListPageFunction(api, type, page, searchText),
    );

export const resetFetchMatchesListPage = (tabSection: MatchListKey) => ({
  type: MatchingActionTypes.RESET_MATCH_LIST,
  payload: { tabSection },
});

export const countUnseenMatches = (): Request => (dispatch, _getState, api) =>
  dispatch(
    takeLatest({
      type: MatchingActionTypes.COUNT_UNSEEN_MATCHES,
      promise: api.get(requestUnseenUrl(COUNTED_SECTIONS)).then(({ json }) => json),
    }),
  );

/**
 * The sections also go into `meta`, because the reducer sets their counters to zero from there and
 * not from the response.
 */
export const markAsSeenMatches =
  (tabSections: readonly MatchSection[]): Request =>
  (dispatch, _getState, api) =>
    dispatch({
      type: MatchingActionTypes.MARK_AS_SEEN_MATCHES,
      promise: api.patch(markAsSeenUrl(tabSections)).then(({ json }) => json),
      meta: { tabSections },
    });
