import { Set } from 'immutable';

import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { limitByDistance, remoteDataLoading } from '@/core/edition/appConfig';
import { withIdempotencyKey } from '@/core/http/ApiClient';
import { rateURL } from '@/core/http/apiURLs';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { ActionResult, PromiseAction, Thunk } from '@/core/store/actions';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { getNextPage } from '@/core/store/pagination';
import { takeLatest } from '@/core/store/takeLatest';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import type { LocaleState } from '@/localisation/localeSelectors';
import { showError, showFailure } from '@/screen/banners/infoMessageActions';
import { verifyAfterOutage } from '@/screen/banners/verifyAfterOutage';

import type { CategoriesSlices } from '../categories/categoriesReducers';
import type { CategoriesState } from '../categories/categoriesSelectors';
import type { Item } from '../items/Item';
import type { ItemRecord } from '../items/itemRecord';
import { isSameArea } from '../referencePoint/isSameArea';
import type { LastReferencePointState } from '../referencePoint/referencePointReducer';
import { favoriteKey } from './favoriteItemsReducer';
import { FavoritesApi, type FavoritesPayload } from './FavoritesApi';
import { itemCountsKey, itemKey, type ItemRecords } from './itemRecordsReducer';
import {
  type CategoriesItemsPayload,
  type CategoryItemsPayload,
  type ItemLookup,
  type ItemsPayload,
  type RatingPayload,
  requestAllItems,
  requestCategoryPage,
  requestItem,
  requestItems,
} from './itemsApi';
import { queryAround, queryFromFilters, type SelectedFilters } from './itemsQuery';
import type { FavoriteItemsState, ItemsSlices, ItemsState, ItemsStore } from './itemsReducers';
import { getUserItemRate } from './itemsSelectors';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_ITEMS: Async<ItemsPayload>;
    FETCH_SEARCH_ITEMS: Async<ItemsPayload>;
    FETCH_CATEGORY_ITEMS: Async<CategoryItemsPayload, CategoryPageMeta>;
    FETCH_CATEGORIES_ITEMS: Async<
      CategoriesItemsPayload,
      { reset: boolean; categoriesIDs?: readonly number[] }
    >;
    FETCH_ITEM: Async<ItemRecord | undefined>;
    FETCH_FAVORITE_ITEMS: Async<FavoritesPayload>;
    MARK_ITEM_AS_FAVORITE: Async<number, FavoriteMeta>;
    UNMARK_ITEM_AS_FAVORITE: Async<number, FavoriteMeta>;
    RATE_ITEM: Async<RatingPayload, { itemID: number }>;
    SET_ITEM: Plain<ItemRecord | undefined>;
    SET_ITEMS: Plain<ItemRecords>;
    SET_ITEM_CACHE: Async<ItemRecord>;
    /** Nothing dispatches this type. */
    UPDATE_ITEM_CACHE: Plain;
    SET_FAVORITE_ITEMS: Plain<readonly number[]>;
    REMOVE_ITEM: Async<number>;
  }
}

type ID = number | string;
type CategoryPageMeta = { categoryID: ID; reset: boolean; subcategoriesIDs: readonly number[] };
type FavoriteMeta = { itemID: number; currentUser: CurrentUserRecord | null };
type ItemReference = Pick<Item, 'id' | 'isAnEvent'>;

/**
 * Fetches the items around the reference point that match the selected filters. A banner reports a lost connection,
 * unless the caller is silent because it shows the failure itself.
 */
export const fetchItems =
  (
    categoryID?: ID | null,
    { isSilent = false } = {},
  ): Thunk<Promise<ActionResult<ItemsPayload>>, SelectedFilters & LastReferencePointState & LocaleState> =>
  (dispatch, getState, api) => {
    const state = getState();
    const query = {
      ...queryAround(state.lastReferencePoint),
      ...queryFromFilters(state),
      categoryID,
      limitByDistance,
    };
    const request = remoteDataLoading ? requestItems(api, query) : requestAllItems(api);
    const promise = request.catch((failure: unknown) => {
      if (!isSilent && ifIsNetworkRequestFailedError(failure))
        dispatch(showError('general_errors_no_connection'));
      throw failure;
    });
    return dispatch(takeLatest({ type: actionTypes.FETCH_ITEMS, promise }));
  };

export const searchItems =
  (searchText: string): Thunk<Promise<ActionResult<ItemsPayload>>, LastReferencePointState & LocaleState> =>
  (dispatch, getState, api) => {
    const { lastReferencePoint, currentLocale: locale } = getState();
    return dispatch(
      takeLatest({
        type: actionTypes.FETCH_SEARCH_ITEMS,
        promise: requestItems(api, { ...queryAround(lastReferencePoint), searchText, locale }),
      }),
    );
  };

/**
 * Fetches a given page of a category, or the next one. A list that stops scrolling near its end may ask for that several
 * times, so it does nothing while another page of the category is in flight. The first page supersedes the others.
 */
export const fetchCategoryItems =
  (
    categoryID: ID,
    givenPage?: number,
  ): Thunk<
    Promise<ActionResult<CategoryItemsPayload> | undefined>,
    LastReferencePointState & ItemsState & CategoriesState & Pick<ItemsSlices, 'fetchCategoryItemsRequest'>
  > =>
  async (dispatch, getState, api) => {
    const { lastReferencePoint, itemsStore, categories, fetchCategoryItemsRequest } = getState();
    if (!givenPage && fetchCategoryItemsRequest.get(Number(categoryID))?.sending) return undefined;
    const { itemsByCategoryPagination } = itemsStore;
    const page = givenPage ?? getNextPage(categoryID, itemsByCategoryPagination);
    const firstPagePoint = itemsByCategoryPagination.get(Number(categoryID))?.point;
    // The person may have moved since, and the pages of a list only fit together around one point.
    const point = (page > 1 && firstPagePoint) || lastReferencePoint;
    const listOf = ({ listShownItemIDs }: ItemsStore) => listShownItemIDs.get(Number(categoryID));
    // A first page fits any list of the same area, but a later one only the list that it continues.
    const isOutdated = (now: LastReferencePointState & ItemsState) =>
      listOf(now.itemsStore) !== listOf(itemsStore) &&
      (page > 1 || !isSameArea(now.lastReferencePoint, point));
    const promise = requestCategoryPage(api, point, categoryID, page).then((payload) => ({
      ...payload,
      isOutdated: isOutdated(getState()),
    }));
    const meta = {
      categoryID,
      reset: page === 1,
      subcategoriesIDs: categories.get(Number(categoryID))?.descendants ?? [],
    };
    return dispatch(
      takeLatest(
        { type: actionTypes.FETCH_CATEGORY_ITEMS, promise, meta },
        { key: Number(categoryID), appends: !meta.reset },
      ),
    );
  };

/** Fetches the first pages of several categories, by default all main ones. One failure fails them all. */
export const fetchCategoriesItems =
  (
    reset = false,
    categoriesIDs?: readonly number[],
  ): Thunk<
    Promise<ActionResult<CategoriesItemsPayload>>,
    LastReferencePointState & Pick<CategoriesSlices, 'parentCategoriesIDs'>
  > =>
  (dispatch, getState, api) => {
    const { lastReferencePoint, parentCategoriesIDs } = getState();
    const fetchFirstPage = async (categoryID: number) => ({
      categoryID,
      ...(await requestCategoryPage(api, lastReferencePoint, categoryID)),
    });
    const promise = Promise.all(Array.from(categoriesIDs ?? parentCategoriesIDs, fetchFirstPage));
    // Requests for other categories fill other lists, so they don't compete.
    const key = categoriesIDs?.join();
    return dispatch(
      takeLatest(
        { type: actionTypes.FETCH_CATEGORIES_ITEMS, promise, meta: { reset, categoriesIDs } },
        { key },
      ),
    );
  };

export const setItem = (item: ItemRecord | undefined) => ({ type: actionTypes.SET_ITEM, payload: item });

const isWanted =
  ({ isAnEvent, id, slug }: ItemLookup) =>
  (item: ItemRecord) =>
    (item.type === 'event') === isAnEvent && (id ? item.id === Number(id) : item.slug === slug);

/**
 * Fetches one item by id or slug. Check the store after a success, since a malformed item is dropped. When the server no
 * longer has the item or its owner has hidden it, the stored copy goes too, after `onGone`: a screen may close with it.
 */
export const fetchItem =
  (
    lookup: ItemLookup,
    onGone?: () => void,
  ): Thunk<Promise<ActionResult<ItemRecord | undefined>>, ItemsState> =>
  async (dispatch, getState, api) => {
    const result = await dispatch({ type: actionTypes.FETCH_ITEM, promise: requestItem(api, lookup) });
    if (result.error && !result.stale && isRequestNotFound(result.payload)) {
      onGone?.();
      const copy = getState().itemsStore.items.find(isWanted(lookup));
      if (copy) await dispatch(removeItem(copy.id));
    }
    return result;
  };

const favoritesOf = (isAnEvent: boolean, api: AuthenticatedApiClient) =>
  isAnEvent ? FavoritesApi.forEventsApiAndCache(api) : FavoritesApi.forPlacesApiAndCache(api);

export const fetchFavoriteItems =
  (): Thunk<Promise<ActionResult<FavoritesPayload>>> => (dispatch, _getState, api) =>
    dispatch({
      type: actionTypes.FETCH_FAVORITE_ITEMS,
      promise: Promise.all([favoritesOf(false, api).get(), favoritesOf(true, api).get()]),
    });

/** Updates optimistically, and queues the request while offline. A refused change is taken back, and a banner says so. */
const changeFavorites =
  (
    type: 'MARK_ITEM_AS_FAVORITE' | 'UNMARK_ITEM_AS_FAVORITE',
    { id: itemID, isAnEvent }: ItemReference,
    send: (favorites: FavoritesApi) => Promise<number>,
  ): Thunk<Promise<ActionResult<number>>, CurrentUserState & LocaleState> =>
  async (dispatch, getState, api) => {
    const result = await dispatch({
      type,
      promise: () => send(favoritesOf(isAnEvent, api)),
      meta: { itemID, currentUser: getState().currentUser },
      changes: [favoriteKey(itemID), itemCountsKey(itemID)],
    });
    if (result.error && !result.stale) dispatch(showFailure(result.payload, 'favorite_failed'));
    return result;
  };

export const markItemAsFavorite = (item: ItemReference & Pick<Item, 'paramsForAnalytics'>) =>
  changeFavorites(actionTypes.MARK_ITEM_AS_FAVORITE, item, (favorites) => favorites.markAsFavorite(item));

export const unmarkItemAsFavorite = (item: ItemReference) =>
  changeFavorites(actionTypes.UNMARK_ITEM_AS_FAVORITE, item, (favorites) =>
    favorites.unmarkAsFavorite(item).catch((failure: unknown) => {
      // Its owner may have deleted it in the meantime.
      if (!isRequestNotFound(failure)) throw failure;
      return item.id;
    }),
  );

export const rateItem =
  (
    { id: itemID, isAnEvent }: ItemReference,
    rating: number,
  ): Thunk<Promise<ActionResult<RatingPayload>>, ItemsState> =>
  async (dispatch, getState, api) => {
    const result = await dispatch({
      type: actionTypes.RATE_ITEM,
      promise: api
        .post(rateURL(isAnEvent, itemID), { rating }, withIdempotencyKey({}))
        .then(() => ({ itemID, rating })),
      meta: { itemID },
      changes: [itemCountsKey(itemID)],
    });
    const readItem = () => dispatch(fetchItem({ isAnEvent, id: itemID }));
    const hasArrived = () => getUserItemRate(getState(), { itemID }) === rating;
    void dispatch(verifyAfterOutage(result, readItem, hasArrived));
    return result;
  };

export const setFavoriteItems = (itemIDs: readonly number[]) => ({
  type: actionTypes.SET_FAVORITE_ITEMS,
  payload: itemIDs,
});

/** This is about 6 MB of storage, whereas the lists, the map and the favourites rarely need a third of it. */
const MAX_STORED_ITEMS = 1000;

/** A place and its events belong together: a place's screen lists only those events whose records are stored. */
const venueOf = (item: ItemRecord) => (item.type === 'event' && item.place_id) || item.id;

/**
 * Every item that the user comes across is stored, and each makes the next launch slower. Beyond a limit, this drops all
 * but the favourites, what the lists and the map show, `others`, and what belongs to these. Call it before a screen
 * shows an item.
 */
export const forgetOldItems =
  (others: Iterable<number>): Thunk<void, ItemsState & FavoriteItemsState> =>
  (dispatch, getState) => {
    const { favoriteItems, itemsStore } = getState();
    const { items, mapShownItemIDs, listShownItemIDs } = itemsStore;
    if (items.size <= MAX_STORED_ITEMS) return;
    const shown = Set(others).union(favoriteItems.ids, mapShownItemIDs, ...listShownItemIDs.values());
    const venues = Set(items.filter(({ id }) => shown.has(id)).values()).map(venueOf);
    dispatch({ type: actionTypes.SET_ITEMS, payload: items.filter((item) => venues.has(venueOf(item))) });
  };

/** Stores an item that its owner has published. */
export const setItemCache = (item: ItemRecord): PromiseAction<'SET_ITEM_CACHE'> => ({
  type: actionTypes.SET_ITEM_CACHE,
  promise: Promise.resolve(item),
  changes: [itemKey(item.id)],
});

/** Removes an item that is no longer public. */
export const removeItem = (itemID: number): PromiseAction<'REMOVE_ITEM'> => ({
  type: actionTypes.REMOVE_ITEM,
  promise: Promise.resolve(itemID),
  changes: [itemKey(itemID)],
});
