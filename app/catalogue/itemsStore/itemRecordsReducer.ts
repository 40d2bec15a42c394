import { Map } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { numberFrom } from '@/core/numbers/mathUtils';
import type { Action, Success } from '@/core/store/actions';
import { isNewerInStore, type Overtaken, recordKey } from '@/core/store/newerInStore';

import { calculateNewRating } from '../items/itemRating';
import { type ItemRecord, parseEvent, parsePlace, type ServerItem } from '../items/itemRecord';
import type { Favorite } from './FavoritesApi';
import type { RatingPayload } from './itemsApi';

/** Places and events share one range of ids. */
export type ItemRecords = Map<number, ItemRecord>;

/** Its owner has changed the whole record. */
export const itemKey = (itemID: number) => recordKey('item', itemID);

/** The user has changed their rating or their heart, and with it the item's average and its number of followers. */
export const itemCountsKey = (itemID: number) => recordKey('itemCounts', itemID);

/** An unchanged record keeps its identity, so its model stays cached and its row doesn't re-render. */
const merge = (state: ItemRecords, records: readonly ItemRecord[]) =>
  state.withMutations((items) => {
    for (const record of records) trustySet(items, record.id, record);
  });

/** The server may or may not have counted a new rating or follower yet, so the store keeps its own count. */
const withKnownCounts = (record: ItemRecord, known: ItemRecord): ItemRecord => {
  const { rating, user_rating, followers_count } = known;
  return { ...record, rating, user_rating, followers_count };
};

/** `kept` is what stays of the stored items besides the fetched ones. */
const mergeFetched = (
  state: ItemRecords,
  action: Overtaken,
  records: readonly ItemRecord[],
  kept: ItemRecords = state,
) =>
  merge(
    kept,
    records
      .filter(({ id }) => !isNewerInStore(action, itemKey(id)))
      .map((record) => {
        const known = isNewerInStore(action, itemCountsKey(record.id)) && state.get(record.id);
        return known ? withKnownCounts(record, known) : record;
      }),
  );

/** A request without a reference point must not replace the distances from the centre of the items' lists. */
const mergeKeepingDistance = (state: ItemRecords, action: Overtaken, records: readonly ItemRecord[]) =>
  mergeFetched(
    state,
    action,
    records.map((record) => ({ ...record, distance: state.get(record.id)?.distance ?? record.distance })),
  );

const change = (state: ItemRecords, id: number, update: (record: ItemRecord) => Partial<ItemRecord>) => {
  const record = state.get(id);
  return record ? merge(state, [{ ...record, ...update(record) } as ItemRecord]) : state;
};

const changeFollowers = (state: ItemRecords, id: number, difference: number) =>
  change(state, id, ({ followers_count }) => ({
    followers_count: Math.max(0, numberFrom(followers_count) + difference),
  }));

const rate = (state: ItemRecords, { itemID, rating }: RatingPayload) =>
  change(state, itemID, (record) => ({
    rating: calculateNewRating(
      record.rating?.average,
      record.rating?.count,
      rating,
      record.user_rating?.rating,
    ),
    user_rating: { rating },
  }));

/** A newly added favourite has only its id, which is not enough for a record. */
const isFullItem = (favorite: Favorite): favorite is ServerItem => favorite.slug !== undefined;

/** The list may come from the device, and be older than what the store has. */
const mergeFavorites = (state: ItemRecords, action: Success<'FETCH_FAVORITE_ITEMS'>) => {
  const isNews = ({ id, updated_at }: ServerItem) => {
    const known = state.get(id);
    return !known || Date.parse(updated_at ?? '') > Date.parse(known.updated_at ?? '');
  };
  const news = (favorites: Favorite[] = []) => favorites.filter(isFullItem).filter(isNews);
  const [places, events] = action.payload;
  return mergeKeepingDistance(state, action, [
    ...news(places).flatMap((place) => parsePlace(place) ?? []),
    ...news(events).flatMap((event) => parseEvent(event) ?? []),
  ]);
};

/** A post or a visit may refer to something other than an item. */
type Venue = ItemRecord | { type?: undefined } | null | undefined;

const isItem = (venue: Venue): venue is ItemRecord => venue?.type === 'place' || venue?.type === 'event';

/** An embedded item may lack fields, so it never replaces a stored record. */
const addVenues = (state: ItemRecords, venues: Venue[]) =>
  venues.filter(isItem).reduce((items, venue) => {
    const known = items.get(venue.id);
    if (!known) return items.set(venue.id, venue);
    return known.category_id?.length
      ? items
      : change(items, venue.id, () => ({ category_id: venue.category_id }));
  }, state);

const afterSuccess = (state: ItemRecords, action: Success): ItemRecords => {
  const { type, payload, meta } = action;
  switch (type) {
    case actionTypes.FETCH_ITEMS:
      return mergeFetched(
        state,
        action,
        payload.items,
        remoteDataLoading ? state : state.filter((_, id) => isNewerInStore(action, itemKey(id))),
      );
    case actionTypes.FETCH_SEARCH_ITEMS:
    case actionTypes.FETCH_CATEGORY_ITEMS:
      return mergeFetched(state, action, payload.items);
    case actionTypes.FETCH_CATEGORIES_ITEMS:
      return mergeFetched(
        state,
        action,
        payload.flatMap(({ items }) => items),
      );
    case actionTypes.FETCH_FAVORITE_ITEMS:
      return mergeFavorites(state, action);
    case actionTypes.FETCH_ITEM:
    case actionTypes.SET_ITEM_CACHE:
      return payload ? mergeKeepingDistance(state, action, [payload]) : state;
    case actionTypes.REMOVE_ITEM:
      return state.delete(payload);
    case actionTypes.RATE_ITEM:
      return rate(state, payload);
    case actionTypes.MARK_ITEM_AS_FAVORITE:
      return changeFollowers(state, meta.itemID, 1);
    case actionTypes.UNMARK_ITEM_AS_FAVORITE:
      return changeFollowers(state, meta.itemID, -1);
    case ProItemsActionTypes.FETCH_ITEM_FOLLOWERS:
      return isNewerInStore(action, itemCountsKey(meta.itemID))
        ? state
        : change(state, meta.itemID, () => ({ followers_count: payload.totalCount }));
    case UserProfileActionTypes.FETCH_USER_FAN_WALL_POSTS:
      return addVenues(
        state,
        payload.data.map(({ postable }) => postable),
      );
    case UserProfileActionTypes.FETCH_USER_CHECK_INS:
      return addVenues(
        state,
        payload.data.map(({ venue }) => venue),
      );
    default:
      return state;
  }
};

/** Holds places and events from every source as plain records. Selectors build the models. */
export const items = (state: ItemRecords = Map(), action: Action): ItemRecords => {
  switch (action.type) {
    case actionTypes.SET_ITEMS:
      return action.payload;
    case actionTypes.SET_ITEM:
      return action.payload?.id ? merge(state, [action.payload]) : state;
    default:
      return action.phase === 'success' ? afterSuccess(state, action) : state;
  }
};
