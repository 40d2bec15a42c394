/*
 * Thunks that load an item's followers page by page. Both hand the API client to the same page
 * action, and differ in whether a next-page link goes with it.
 */
import type { ActionResult, Thunk } from '@/core/store/actions';

import { fetchItemFollowersPage } from './followersApi';
import type { FollowersState } from './followersReducers';
import { getNextPageFollowersURL } from './followersSelectors';

/** Fetches the first page, which replaces the item's loaded followers. */
export const fetchFollowersForItem =
  (itemID: number, itemType: string): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch(fetchItemFollowersPage(api, itemID, itemType));

/**
 * The link is read from the state at dispatch time; if there is none, the call equals a first
 * load.
 */
export const fetchMoreFollowersForItem =
  (itemID: number, itemType: string): Thunk<Promise<ActionResult>, FollowersState> =>
  (dispatch, getState, api) =>
    dispatch(fetchItemFollowersPage(api, itemID, itemType, getNextPageFollowersURL(getState(), { itemID })));
