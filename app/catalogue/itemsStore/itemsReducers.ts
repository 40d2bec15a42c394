/*
 * Collects the reducers for catalogue items into one map that a root reducer can combine. One
 * action can reach several slices: a FETCH_CATEGORY_ITEMS action updates its request state as well
 * as the records and lists in `itemsStore`. The records are stored once, and the lists beside them
 * hold only ids.
 */
import { combineReducers } from 'redux';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import {
  makeAsyncActionReducer,
  makeAwaitedActionReducer,
  makeRequestStatesReducer,
} from '@/core/store/requestState';

import { favoriteItems } from './favoriteItemsReducer';
import { items } from './itemRecordsReducer';
import { itemsByCategoryPagination, listShownItemIDs, mapShownItemIDs } from './shownItemsReducers';

/**
 * Category requests are tracked per numeric id, so '10' and 10 share one entry. Only the
 * favourites and `itemsStore` are wrapped to be emptied at logout.
 */
export const itemsReducers = {
  fetchItemsRequest: makeAsyncActionReducer(actionTypes.FETCH_ITEMS),
  fetchSearchItemsRequest: makeAsyncActionReducer(actionTypes.FETCH_SEARCH_ITEMS),
  fetchCategoryItemsRequest: makeRequestStatesReducer(actionTypes.FETCH_CATEGORY_ITEMS, ({ categoryID }) =>
    Number(categoryID),
  ),
  /** It follows the main categories' lists. List mode itself follows those of a selected category. */
  fetchCategoriesItemsRequest: makeAwaitedActionReducer(
    actionTypes.FETCH_CATEGORIES_ITEMS,
    ({ categoriesIDs }) => !categoriesIDs,
  ),
  rateItemRequest: makeRequestStatesReducer(actionTypes.RATE_ITEM, ({ itemID }) => itemID),
  fetchFavoriteItemsRequest: makeAsyncActionReducer(actionTypes.FETCH_FAVORITE_ITEMS),
  favoriteItems: clearedAtLogout(favoriteItems),
  itemsStore: clearedAtLogout(
    combineReducers({
      items,
      mapShownItemIDs,
      listShownItemIDs,
      itemsByCategoryPagination,
    }),
  ),
};

/**
 * Derived from the map above, so a slice added there appears in these types by itself.
 */
export type ItemsSlices = StateOf<typeof itemsReducers>;
export type ItemsState = Pick<ItemsSlices, 'itemsStore'>;
export type ItemsStore = ItemsSlices['itemsStore'];
export type FavoriteItemsState = Pick<ItemsSlices, 'favoriteItems'>;
