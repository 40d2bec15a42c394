import { fetchCategories } from '@/catalogue/categories/categoriesActions';
import type { CategoriesSlices } from '@/catalogue/categories/categoriesReducers';
import type { CategoriesState } from '@/catalogue/categories/categoriesSelectors';
import type { Category } from '@/catalogue/categories/Category';
import { fetchCategoriesItems, fetchCategoryItems, fetchItems } from '@/catalogue/itemsStore/itemsActions';
import type { CategoriesItemsPayload, CategoryItemsPayload } from '@/catalogue/itemsStore/itemsApi';
import type { ItemsState } from '@/catalogue/itemsStore/itemsReducers';
import { hasMoreItemsForCategory } from '@/catalogue/itemsStore/itemsSelectors';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { showError } from '@/screen/banners/infoMessageActions';

import { getCategoryItems, hasStoredLists, type ListModeState, MIN_ITEMS } from './listModeSelectors';

type PageRequest = Promise<ActionResult<CategoryItemsPayload> | undefined>;

/** The keys are category ids. */
const lastPageRequests = new Map<number, PageRequest>();

/** `fetchCategoryItems` drops a next page while another is in flight, so it waits for its turn. A given one doesn't. */
export const queueCategoryPage =
  (categoryID: number, page?: number): Thunk<PageRequest> =>
  (dispatch) => {
    const send = () => dispatch(fetchCategoryItems(categoryID, page));
    const last = lastPageRequests.get(categoryID);
    const request = last && !page ? last.then(send, send) : send();
    lastPageRequests.set(categoryID, request);
    return request;
  };

/** Filters apply on the device and may let nothing of a page through, so this fetches pages until the list has grown. */
export const fetchMoreItems =
  (categoryID: number, isWanted: () => boolean): Thunk<Promise<void>, ListModeState> =>
  async (dispatch, getState) => {
    const countItems = () => getCategoryItems(getState(), categoryID).length;
    const goal = countItems() + MIN_ITEMS;
    while (
      isWanted() &&
      countItems() < goal &&
      hasMoreItemsForCategory(getState().itemsStore, { categoryID })
    ) {
      const result = await dispatch(queueCategoryPage(categoryID));
      if (!result || result.error || result.stale) return;
      if (result.payload.isOutdated || result.payload.items.length === 0) return;
    }
  };

/** Fetches the first pages of several categories, by default all main ones. */
export const fetchLists =
  (
    reset: boolean,
    categoriesIDs?: readonly number[],
  ): Thunk<
    Promise<ActionResult<CategoriesItemsPayload>>,
    ItemsState & Pick<CategoriesSlices, 'parentCategoriesIDs'>
  > =>
  async (dispatch, getState) => {
    const result = await dispatch(fetchCategoriesItems(reset, categoriesIDs));
    const state = getState();
    // Without stored lists, list mode shows the failure in their place.
    const areListsShown = hasStoredLists(state, categoriesIDs ?? state.parentCategoriesIDs);
    if (areListsShown && !result.stale && ifIsNetworkRequestFailedError(result.payload)) {
      dispatch(showError('general_errors_no_connection'));
    }
    return result;
  };

/** Fetches the first pages of all that list mode shows for a selection. */
export const refetchLists =
  (selected: Category | undefined): Thunk<Promise<ActionResult | undefined>, CategoriesState> =>
  async (dispatch, getState) => {
    if (getState().categories.isEmpty()) {
      const result = await dispatch(fetchCategories());
      // The home screen holds its request for the lists until there are categories, and has sent it by now.
      if (remoteDataLoading) return result;
    }
    if (!remoteDataLoading) return dispatch(fetchItems());
    if (selected?.isOneList) return dispatch(queueCategoryPage(selected.id, 1));
    return dispatch(fetchLists(true, selected?.subcategoriesIDs));
  };
