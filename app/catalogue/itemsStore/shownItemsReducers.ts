/*
 * Keeps the ids that the map and each category's list show, and how far each category has been
 * read. Only successful requests change anything, and item data stays in the records, which
 * selectors join to these ids. Lists whose ids and order are unchanged keep their identity, so
 * selectors memoized on them need not run again. The list and the pagination of a category follow
 * the same actions and must move together, or paging would continue from a page that the list does
 * not hold.
 */
import { is, Map, OrderedSet } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';

import type { ItemRecord } from '../items/itemRecord';
import type { CategoryItemsPayload, ItemPagination } from './itemsApi';

type ShownIDs = OrderedSet<number>;
/** The keys are category ids. */
type Lists = Map<number, ShownIDs>;

const idsOf = (records: readonly ItemRecord[] = []) => records.map(({ id }) => id);

export const mapShownItemIDs = (
  state: ShownIDs = OrderedSet(),
  { type, phase, payload }: Action,
): ShownIDs => {
  if (type !== actionTypes.FETCH_ITEMS || phase !== 'success') return state;
  const ids = OrderedSet(idsOf(payload.items));
  return is(ids, state) ? state : ids;
};

/** The first page resets the list. An item that a later page repeats moves to the end, as on the server. */
const place = (lists: Lists, categoryID: number, ids: readonly number[], reset: boolean): Lists => {
  const shown = reset ? OrderedSet<number>() : lists.get(categoryID, OrderedSet<number>());
  // Removing the ids first is what moves repeats: [1, 2, 3] with a page [2, 4] becomes [1, 3, 2,
  // 4], while union alone would leave 2 in its old place.
  const next = shown.subtract(ids).union(ids);
  // The comparison is with the stored entry, not with `shown`, so an empty first page still
  // records an empty list for a new category.
  return is(next, lists.get(categoryID)) ? lists : lists.set(categoryID, next);
};

type CategoryMeta = { categoryID: number | string; reset: boolean; subcategoriesIDs: readonly number[] };

const placePage = (lists: Lists, { items }: CategoryItemsPayload, meta: CategoryMeta) => {
  const whole = place(lists, Number(meta.categoryID), idsOf(items), meta.reset);
  return meta.subcategoriesIDs.reduce((all, subcategoryID) => {
    const own = items.filter(({ category_id }) => category_id.includes(subcategoryID));
    // A page without items of this subcategory leaves its list alone.
    return own.length > 0 ? place(all, subcategoryID, idsOf(own), meta.reset) : all;
  }, whole);
};

export const listShownItemIDs = (state: Lists = Map(), { type, phase, payload, meta }: Action): Lists => {
  if (phase !== 'success') return state;
  switch (type) {
    case actionTypes.FETCH_CATEGORY_ITEMS:
      return payload.isOutdated ? state : placePage(state, payload, meta);
    case actionTypes.FETCH_CATEGORIES_ITEMS:
      return payload.reduce(
        (lists, { categoryID, items }) => place(lists, categoryID, idsOf(items), meta.reset),
        state,
      );
    default:
      return state;
  }
};

/** The keys are category ids. */
type Pages = Map<number, ItemPagination>;

export const itemsByCategoryPagination = (
  state: Pages = Map(),
  { type, phase, payload, meta }: Action,
): Pages => {
  if (phase !== 'success') return state;
  switch (type) {
    case actionTypes.FETCH_CATEGORY_ITEMS: {
      const { pagination, isOutdated } = payload;
      return pagination && !isOutdated ? trustySet(state, Number(meta.categoryID), pagination) : state;
    }
    case actionTypes.FETCH_CATEGORIES_ITEMS:
      return payload.reduce((pages, { categoryID, pagination }) => {
        // Fields that the response omits keep their earlier values.
        const page: ItemPagination = { ...pages.get(categoryID), ...pagination };
        return trustySet(pages, categoryID, page);
      }, state);
    default:
      return state;
  }
};
