/*
 * Defines how a page of an item's followers is requested and parsed. fetchItemFollowersPage hands
 * a URL builder and a record parser to the shared pagination action, and the declared action shape
 * types the payload and meta that the reducers receive.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import type { ApiClient } from '@/core/http/ApiClient';
import { fieldsOf } from '@/core/serialization/serializationHelpers';
import { settings } from '@/core/settings';
import { createFetchItemsPageAction, type PageMeta, type PagePayload } from '@/core/store/pagination';

import { type FollowerRecord, parseFollower } from './Follower';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_ITEM_FOLLOWERS: Async<PagePayload<FollowerRecord>, PageMeta<'itemID', number>>;
  }
}

export const FOLLOWERS_PER_PAGE = 15;

/**
 * Any type other than 'events' uses the places path, so item 7 of another type ends in
 * places/7/followers?.
 */
const itemFollowersBaseURL = (itemID: number, itemType: string) =>
  `${settings.BASE_URL}core/data/${itemType === 'events' ? 'events' : 'places'}/${itemID}/followers?`;

/** The query really starts with "?&". */
export const itemFollowersURLFor = (page: number, itemID: number, itemType: string, nextPageURL?: string) =>
  nextPageURL ?? `${itemFollowersBaseURL(itemID, itemType)}&page=${page}&per_page=${FOLLOWERS_PER_PAGE}`;

/**
 * Checked before parsing, so a malformed entry is left out while the rest of the page is kept. An
 * empty name passes, but an empty or zero id does not.
 */
const isFollower = (record: unknown) => {
  const { id, full_name } = fieldsOf(record);
  return !!id && typeof full_name === 'string';
};

export const fetchItemFollowersPage = (
  api: Pick<ApiClient, 'get'>,
  itemID: number,
  itemType: string,
  nextPageURL?: string,
) =>
  createFetchItemsPageAction(
    ProItemsActionTypes.FETCH_ITEM_FOLLOWERS,
    (_itemID, page, link) => itemFollowersURLFor(page, itemID, itemType, link),
    (records: unknown[]) => records.filter(isFollower).map(parseFollower),
    'itemID',
  )(api, itemID, nextPageURL);
