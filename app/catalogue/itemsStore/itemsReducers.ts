import { combineReducers } from 'redux';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import { favoriteItems } from './favoriteItemsReducer';
import { items } from './itemRecordsReducer';
import { itemsByCategoryPagination, listShownItemIDs, mapShownItemIDs } from './shownItemsReducers';

export const itemsReducers = {
  fetchItemsRequest: makeAsyncActionReducer(actionTypes.FETCH_ITEMS),
  fetchSearchItemsRequest: makeAsyncActionReducer(actionTypes.FETCH_SEARCH_ITEMS),
  fetchItemRequest: makeAsyncActionReducer(actionTypes.FETCH_ITEM),
  fetchCategoryItemsRequest: makeAsyncActionReducer(actionTypes.FETCH_CATEGORY_ITEMS),
  fetchCategoriesItemsRequest: makeAsyncActionReducer(actionTypes.FETCH_CATEGORIES_ITEMS),
  rateItemRequest: makeAsyncActionReducer(actionTypes.RATE_ITEM),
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

export type ItemsSlices = StateOf<typeof itemsReducers>;
export type ItemsState = Pick<ItemsSlices, 'itemsStore'>;
export type ItemsStore = ItemsSlices['itemsStore'];
export type FavoriteItemsState = Pick<ItemsSlices, 'favoriteItems'>;
