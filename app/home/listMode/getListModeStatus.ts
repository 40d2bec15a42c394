import type { CategoriesSlices } from '@/catalogue/categories/categoriesReducers';
import type { Category } from '@/catalogue/categories/Category';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import { remoteDataLoading } from '@/core/edition/appConfig';

/** This is the state of the request that list mode sends on entering a category, or on a retry. */
export type OwnRequest = 'sending' | 'failed' | 'done';

type State = Pick<CategoriesSlices, 'categories' | 'fetchCategoriesRequest'> &
  Pick<ItemsSlices, 'itemsStore' | 'fetchCategoriesItemsRequest' | 'fetchItemsRequest'>;

type Props = { selectedCategory: Category | undefined; ownRequest: OwnRequest; isOffline: boolean };

/** Decides between the spinner, the retry control and the lists. The area is never left blank. */
export const getListModeStatus = (
  { categories, fetchCategoriesRequest, itemsStore, fetchCategoriesItemsRequest, fetchItemsRequest }: State,
  { selectedCategory, ownRequest, isOffline }: Props,
): 'loading' | 'failed' | 'ready' => {
  if (categories.isEmpty())
    return fetchCategoriesRequest.error || fetchCategoriesRequest.success ? 'failed' : 'loading';

  if (!remoteDataLoading) {
    if (!itemsStore.items.isEmpty() || fetchItemsRequest.success) return 'ready';
    return fetchItemsRequest.error ? 'failed' : 'loading';
  }

  const lists = itemsStore.listShownItemIDs;
  if (!selectedCategory) {
    if (isOffline && !lists.isEmpty()) return 'ready';
    if (isOffline) return ownRequest === 'sending' ? 'loading' : 'failed';
    if (fetchCategoriesItemsRequest.error) return 'failed';
    return fetchCategoriesItemsRequest.success && !lists.isEmpty() ? 'ready' : 'loading';
  }

  const { id, hasSubcategories, subcategoriesIDs } = selectedCategory;
  const isStored = (hasSubcategories ? subcategoriesIDs : [id]).some((listID) => lists.has(listID));
  // A subcategory shows its stored list while the first page loads.
  if (isStored && (isOffline || !hasSubcategories)) return 'ready';
  if (ownRequest === 'sending') return 'loading';
  return ownRequest === 'done' && isStored ? 'ready' : 'failed';
};
