import type { CategoriesSlices } from '@/catalogue/categories/categoriesReducers';
import type { Category } from '@/catalogue/categories/Category';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import type { Coordinates } from '@/core/distance/Coordinates';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';

import { getHasListsOfThisArea, hasStoredLists, type ListModeState } from './listModeSelectors';

/** This is the request that list mode sends on entering a category, on a refresh or on a retry. */
export type OwnRequest = { isSending: boolean; error?: unknown };

type State = ListModeState &
  Pick<CategoriesSlices, 'parentCategoriesIDs' | 'fetchCategoriesRequest'> &
  Pick<ItemsSlices, 'fetchCategoriesItemsRequest' | 'fetchItemsRequest'>;

type Props = {
  selectedCategory: Category | undefined;
  ownRequest: OwnRequest;
  isOffline: boolean;
  itemsPoint?: Coordinates | null;
};

/** Decides between the spinner, the retry control and the lists. The area is never left blank. */
export const getListModeStatus = (
  state: State,
  { selectedCategory, ownRequest, isOffline, itemsPoint }: Props,
): 'loading' | 'offline' | 'failed' | 'ready' => {
  const { fetchCategoriesRequest, itemsStore, fetchCategoriesItemsRequest, fetchItemsRequest } = state;
  const isUnreachable = (error: unknown) => isOffline || ifIsNetworkRequestFailedError(error);
  const failedWith = (error: unknown) => (isUnreachable(error) ? 'offline' : 'failed');

  if (state.categories.isEmpty()) {
    const { error, success } = fetchCategoriesRequest;
    return error || success ? failedWith(error) : 'loading';
  }

  if (!remoteDataLoading) {
    const { error, success } = fetchItemsRequest;
    if (!itemsStore.items.isEmpty() || success) return 'ready';
    return error ? failedWith(error) : 'loading';
  }

  const { error } = selectedCategory ? ownRequest : fetchCategoriesItemsRequest;
  const isOneList = selectedCategory?.isOneList;
  const listIDs = isOneList
    ? [selectedCategory.id]
    : (selectedCategory?.subcategoriesIDs ?? state.parentCategoriesIDs);
  const isStored = hasStoredLists(state, listIDs);
  // One list stays while its first page loads or fails, and so do all lists without a connection.
  if (isStored && (isOneList || isUnreachable(error))) return 'ready';

  // The home screen sends the request for the main categories.
  const awaitsHome = !selectedCategory && !isOffline && !error && !fetchCategoriesItemsRequest.success;
  if (ownRequest.isSending || awaitsHome)
    return getHasListsOfThisArea(state, selectedCategory, itemsPoint) ? 'ready' : 'loading';
  return isStored && !error ? 'ready' : failedWith(error);
};
