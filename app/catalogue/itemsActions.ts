/*
 * Creates the actions that load, search, rate and favourite items. The thunks read what they need
 * from the store, start the request and dispatch an action whose `promise` settles with the
 * result, while `meta` carries facts about the request itself. Lists from the server pass through
 * one helper that turns them into records and leaves out what can't be parsed. The paging of a
 * category also relies on a flag shared by the whole module, which lets one page load at a time.
 */
import type { Set } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';
import { limitByDistance, remoteDataLoading } from '@/core/edition/appConfig';
import {
  eventsCacheURL,
  eventsURL,
  type ItemsQuery,
  itemsURL,
  placesCacheURL,
  placesURL,
  rateURL,
} from '@/core/http/apiURLs';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { ActionResult, PromiseAction, Thunk } from '@/core/store/actions';
import { getNextPage } from '@/core/store/pagination';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import type { MapCenterState } from '@/home/mapCenterReducer';
import { translatorFor } from '@/localisation/i18n';
import type { LocaleState } from '@/localisation/localeSelectors';
import { showErrorMessage } from '@/screen/infoMessageActions';

import type { CategoriesState } from './categoriesSelectors';
import { generateGroupDistances } from './distanceBands';
import { type Favorite, FavoritesApi } from './FavoritesApi';
import type { Item } from './Item';
import { type ItemRecord, itemsParser, parseEvent, parsePlace, type ServerItem } from './itemRecord';
import { queryAround, queryFromFilters } from './itemsQuery';
import type { ItemPagination, ItemsState } from './itemsState';

type Api = Parameters<Thunk>[2];
type ID = number | string;
/**
 * Callers can pass a plain object with these two fields instead of a whole model.
 */
type ItemReference = Pick<Item, 'id' | 'isAnEvent'>;

export type ItemsPayload = { items: ItemRecord[] };
export type CategoryItemsPayload = ItemsPayload & { pagination: ItemPagination };
export type CategoriesItemsPayload = (CategoryItemsPayload & { categoryID: number })[];

/**
 * First pages and later pages must use the same size. With 10, page 2 starts at the 11th item; had
 * the first page held 20, page 2 would repeat items 11 to 20.
 */
const CATEGORY_PAGE_SIZE = 10;

const getItemsFrom = async (api: Api, url: string) => {
  const { json } = await api.get(url);
  // Malformed items are dropped here, so a page may hold fewer items than the server counted.
  // Pagination has to come from `json`, not from the length of this list.
  const items = (json.data as ServerItem[]).map(itemsParser).filter((item) => item !== undefined);
  return { items, json };
};

/**
 * Places come before events whichever answer arrives first, and a failure of either request fails
 * both.
 */
const getAllItemsFrom = async (api: Api) => {
  const lists = await Promise.all([placesCacheURL, eventsCacheURL].map((url) => getItemsFrom(api, url)));
  return lists.flatMap(({ items }) => items);
};

/**
 * The first part is taken from `queryFromFilters` itself, so state that the filters come to need
 * is required here as well.
 */
type FiltersAndPlace = Parameters<typeof queryFromFilters>[0] & MapCenterState & LocaleState;

/** The items around a point that suit the chosen filters; around the middle of the map when none is given. */
export const fetchItems =
  (
    referencePoint?: Coordinates | null,
    categoryID?: ID | null,
  ): Thunk<Promise<ActionResult<ItemsPayload>>, FiltersAndPlace> =>
  (dispatch, getState, api) => {
    const fetchAround = async () => {
      const state = getState();
      const url = itemsURL({
        ...queryAround(referencePoint ?? state.mapCenter),
        ...queryFromFilters(state),
        categoryID,
        limitByDistance,
      });
      return (await getItemsFrom(api, url)).items;
    };
    const fetch = async (): Promise<ItemsPayload> => {
      try {
        // The await must stay inside the try, or a rejection would bypass the catch below. Without
        // remote loading, the reference point, the category and the filters have no effect, and
        // all cached places and events are returned.
        return { items: await (remoteDataLoading ? fetchAround() : getAllItemsFrom(api)) };
      } catch (failure) {
        if (ifIsNetworkRequestFailedError(failure)) {
          // The locale is read at the time of the failure, so the message follows a language
          // change made during the request.
          const t = translatorFor(getState().currentLocale);
          dispatch(showErrorMessage(t('error_banner_text_title'), t('general_errors_no_connection')));
        }
        // The error is thrown again so that the action's promise still rejects; the banner only
        // informs the user.
        throw failure;
      }
    };
    return dispatch({ type: actionTypes.FETCH_ITEMS, promise: fetch() });
  };

/**
 * Searches around the middle of the map and ignores the chosen filters. Unlike `fetchItems`, it
 * shows no banner when the network fails.
 */
export const searchItems =
  (searchText: string): Thunk<Promise<ActionResult<ItemsPayload>>, MapCenterState & LocaleState> =>
  (dispatch, getState, api) => {
    const { mapCenter, currentLocale: locale } = getState();
    const url = itemsURL({ ...queryAround(mapCenter), searchText, locale });
    const search = async (): Promise<ItemsPayload> => ({ items: (await getItemsFrom(api, url)).items });
    return dispatch({ type: actionTypes.FETCH_SEARCH_ITEMS, promise: search() });
  };

/** The server puts what lies nearer first, band by band. */
const categoryURL = (mapCenter: Coordinates, query: Partial<ItemsQuery>) =>
  itemsURL({
    ...queryAround(mapCenter),
    ...query,
    perPage: CATEGORY_PAGE_SIZE,
    groupDistances: generateGroupDistances(),
  });

/** A list that comes to rest near its end may ask for its next page several times. */
let isCategoryPageUnderway = false;

/** One page of a category's list: the next one, or a given one. Does nothing while another page is underway. */
export const fetchCategoryItems =
  (
    categoryID: ID,
    givenPage?: number,
  ): Thunk<
    Promise<ActionResult<CategoryItemsPayload> | undefined>,
    MapCenterState & ItemsState & CategoriesState
  > =>
  async (dispatch, getState, api) => {
    // The flag doesn't know the category, so a page of one category also holds back a request for
    // another. The skipped call dispatches nothing and isn't repeated later.
    if (isCategoryPageUnderway) return undefined;
    const { mapCenter, itemsStore, categories } = getState();
    const page = givenPage ?? getNextPage(categoryID, itemsStore.itemsByCategoryPagination);

    const fetchPage = async (): Promise<CategoryItemsPayload> => {
      // This runs synchronously when `fetchPage` is called, before its first await, so a second
      // call right after the first already sees the flag.
      isCategoryPageUnderway = true;
      try {
        const { items, json } = await getItemsFrom(api, categoryURL(mapCenter, { categoryID, page }));
        return { items, pagination: json.meta };
      } finally {
        // It is cleared after a failure too; otherwise one failed page would stop all further
        // paging.
        isCategoryPageUnderway = false;
      }
    };
    // Page 1 asks for a reset, and later pages don't. The id may be a string while the categories
    // are looked up by number, hence the conversion; an unknown category has no subcategories.
    return dispatch({
      type: actionTypes.FETCH_CATEGORY_ITEMS,
      promise: fetchPage(),
      meta: {
        categoryID,
        reset: page === 1,
        subcategoriesIDs: categories.get(Number(categoryID))?.descendants ?? [],
      },
    });
  };

/** The server writes an empty object as an empty list. The numbers then stand beside it. */
const paginationFrom = (json: {
  /**
   * With an empty list here, a `current_page` of 1, a `per_page` of 10 and a `total` of 23, the
   * result has 23 as `total_records`, and 0 as `total_pages` if that number is missing.
   */
  meta: ItemPagination | [];
  current_page: number;
  per_page: number;
  total_pages?: number;
  total: number;
}): ItemPagination =>
  Array.isArray(json.meta)
    ? {
        current_page: json.current_page,
        per_page: json.per_page,
        total_pages: json.total_pages ?? 0,
        total_records: json.total,
      }
    : json.meta;

/** The first pages of several categories, by default of all main ones. All of them arrive, or none. */
export const fetchCategoriesItems =
  (
    reset = false,
    categoriesIDs?: readonly number[],
  ): Thunk<
    Promise<ActionResult<CategoriesItemsPayload>>,
    MapCenterState & { parentCategoriesIDs: Set<number> }
  > =>
  (dispatch, getState, api) => {
    const { mapCenter, parentCategoriesIDs } = getState();
    // No page number is sent. This path neither checks nor sets the paging flag, so it can run
    // beside `fetchCategoryItems`.
    const fetchFirstPage = async (categoryID: number) => {
      const { items, json } = await getItemsFrom(api, categoryURL(mapCenter, { categoryID }));
      return { categoryID, items, pagination: paginationFrom(json) };
    };
    // `Array.from` accepts both the given array and the set from the store, and starts all
    // requests at once. An empty array doesn't fall back to the main categories: it makes no
    // request and resolves to an empty list.
    return dispatch({
      type: actionTypes.FETCH_CATEGORIES_ITEMS,
      promise: Promise.all(Array.from(categoriesIDs ?? parentCategoriesIDs, fetchFirstPage)),
      meta: { reset },
    });
  };

/**
 * The payload is undefined when the server's answer couldn't be parsed.
 */
export const setItem = (item: ItemRecord | undefined) => ({ type: actionTypes.SET_ITEM, payload: item });

type WantedItem = { isAnEvent: boolean; id?: ID | null; slug?: string | null };

/** One item, by its id or by its slug. When it succeeds, look into the store: an answer may hold nothing readable. */
export const fetchItem =
  ({ isAnEvent, id, slug }: WantedItem): Thunk<Promise<ActionResult<ReturnType<typeof setItem>>>> =>
  (dispatch, _getState, api) => {
    const url = isAnEvent ? eventsURL : placesURL;
    const parse = isAnEvent ? parseEvent : parsePlace;
    const fetch = async () => {
      // The id wins when both are given, as in "/7" after the base URL; otherwise the query ends
      // in "?search=slug:le-zinc". Encoding keeps characters such as "&" in a slug from ending the
      // parameter.
      const { json } = await api.get(
        id ? `${url}/${id}` : `${url}?search=slug:${encodeURIComponent(slug ?? '')}`,
      );
      // The data may be a list or a single object. An empty list gives undefined, which makes the
      // promise reject below.
      const item: ServerItem | undefined = Array.isArray(json.data) ? json.data[0] : json.data;
      if (!item) throw new Error('There is no such item');
      // The record is dispatched before this promise resolves, so whoever awaits `fetchItem` can
      // already select it. A parse failure still resolves, with an undefined payload.
      return dispatch(setItem(parse(item)));
    };
    return dispatch({ type: actionTypes.FETCH_ITEM, promise: fetch() });
  };

/**
 * Places and events have separate favourites, so reading and changing one must choose the same
 * side by `isAnEvent`.
 */
const favoritesOf = (isAnEvent: boolean, api: Api) =>
  isAnEvent ? FavoritesApi.forEventsApiAndCache(api) : FavoritesApi.forPlacesApiAndCache(api);

/**
 * The order is fixed by the calls in `fetchFavoriteItems`; swapping them there would still compile
 * but mix up the two kinds.
 */
export type FavoritesPayload = [places: Favorite[], events: Favorite[]];

export const fetchFavoriteItems =
  (): Thunk<Promise<ActionResult<FavoritesPayload>>> => (dispatch, _getState, api) =>
    dispatch({
      type: actionTypes.FETCH_FAVORITE_ITEMS,
      promise: Promise.all([favoritesOf(false, api).get(), favoritesOf(true, api).get()]),
    });

/** Shows at once, and goes to the server as soon as there is network. */
export const markItemAsFavorite =
  (
    item: ItemReference & Pick<Item, 'paramsForAnalytics'>,
  ): Thunk<Promise<ActionResult<number>>, CurrentUserState> =>
  (dispatch, getState, api) =>
    dispatch({
      type: actionTypes.MARK_ITEM_AS_FAVORITE,
      promise: favoritesOf(item.isAnEvent, api).markAsFavorite(item),
      meta: { itemID: item.id, currentUser: getState().currentUser },
    });

/**
 * The user is read at dispatch and travels in `meta` with the item's id, as when marking, so both
 * are known before the promise settles.
 */
export const unmarkItemAsFavorite =
  (item: ItemReference): Thunk<Promise<ActionResult<number>>, CurrentUserState> =>
  (dispatch, getState, api) =>
    dispatch({
      type: actionTypes.UNMARK_ITEM_AS_FAVORITE,
      promise: favoritesOf(item.isAnEvent, api).unmarkAsFavorite(item),
      meta: { itemID: item.id, currentUser: getState().currentUser },
    });

export type RatingPayload = { itemID: number; rating: number };

/**
 * The server's answer is discarded. The promise resolves with the id and rating that were sent,
 * and only once the request has succeeded.
 */
export const rateItem =
  ({ id: itemID, isAnEvent }: ItemReference, rating: number): Thunk<Promise<ActionResult<RatingPayload>>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type: actionTypes.RATE_ITEM,
      promise: api.post(rateURL(isAnEvent, itemID), { rating }).then(() => ({ itemID, rating })),
    });

/**
 * A plain action with ids alone: it makes no request and has no promise to wait for.
 */
export const setFavoriteItems = (itemIDs: readonly number[]) => ({
  type: actionTypes.SET_FAVORITE_ITEMS,
  payload: itemIDs,
});

/** For an item that its owner has published. */
export const setItemCache = (item: ItemRecord): PromiseAction<ItemRecord> => ({
  type: actionTypes.SET_ITEM_CACHE,
  promise: Promise.resolve(item),
});

/** For an item that its owner has concealed. */
export const removeItem = (itemID: number): PromiseAction<number> => ({
  type: actionTypes.REMOVE_ITEM,
  promise: Promise.resolve(itemID),
});
