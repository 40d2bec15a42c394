import { Map } from 'immutable';
import { createSelector } from 'reselect';

import { getCategories } from '@/catalogue/categories/categoriesSelectors';
import type { Category } from '@/catalogue/categories/Category';
import type { FiltersState } from '@/catalogue/filters/filtersReducers';
import { getFilterSelections } from '@/catalogue/filters/filtersSelectors';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import type { ItemsState } from '@/catalogue/itemsStore/itemsReducers';
import { type CatalogueState, getAllItems, getItemsForList } from '@/catalogue/itemsStore/itemsSelectors';
import { getItemsForSelectedCategoryAndFilters } from '@/catalogue/lists/itemsFilterSelectors';
import { AREA_RADIUS, isSameArea } from '@/catalogue/referencePoint/isSameArea';
import type { LastReferencePointState } from '@/catalogue/referencePoint/referencePointReducer';
import type { Coordinates } from '@/core/distance/Coordinates';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { capitalizeWords } from '@/core/texts/textHelpers';

export type ListModeState = CatalogueState & FiltersState & LastReferencePointState;

type Items = readonly ItemPropType[];
type Lists = Map<number, Items>;

export type ListSection = {
  categoryID: number;
  title: string;
  items: Items;
  /** Its card leads the carousel. */
  top10Category?: Category;
};

const none: Items = [];

/** Tells whether the lists of any of these categories were ever fetched. */
export const hasStoredLists = ({ itemsStore }: ItemsState, categoryIDs: Iterable<number>) =>
  Array.from(categoryIDs).some((id) => itemsStore.listShownItemIDs.has(id));

/** A carousel needs this many items to be swiped, and a grid to fill a row. */
export const MIN_ITEMS = 2;

/** An edition that loads all items at once divides them itself. A main category includes its subcategories. */
const getLocalLists = createSelector(
  [(state: ListModeState) => getAllItems(state, { list: true }), getCategories],
  (items, categories): Lists =>
    Map(categories.map((category) => items.filter((item) => item.matchCategory(category)))),
);

const getFilteredLists = (state: ListModeState) =>
  getItemsForSelectedCategoryAndFilters({
    ...getFilterSelections(state),
    items: remoteDataLoading ? getItemsForList(state) : getLocalLists(state),
  }) as Lists;

/** Returns one category's items that match the selected filters. */
export const getCategoryItems = (state: ListModeState, categoryID: number) =>
  getFilteredLists(state).get(categoryID, none);

/** Finds a list of the category that the filters have left too short to be scrolled, although it has more pages. */
export const getShortListPage = (state: ListModeState, { id, isOneList, subcategoriesIDs }: Category) => {
  for (const categoryID of isOneList ? [id] : subcategoriesIDs) {
    const pagination = state.itemsStore.itemsByCategoryPagination.get(categoryID);
    const hasMore = pagination && pagination.current_page < pagination.total_pages;
    if (hasMore && getCategoryItems(state, categoryID).length < MIN_ITEMS) {
      return { categoryID, page: pagination.current_page + 1 };
    }
  }
  return undefined;
};

/** Returns a section for each main category or, with `parent`, for each of its subcategories that has items to show. */
export const getListSections = createSelector(
  [getFilteredLists, getCategories, (_state: unknown, parent: Category | undefined) => parent],
  (lists, categories, parent): ListSection[] => {
    const sectionOf = ({ id, name }: Category) => ({
      categoryID: id,
      title: name ?? '',
      items: lists.get(id, none),
    });
    if (parent) {
      return [...parent.subcategoriesIDs]
        .sort((a, b) => a - b)
        .flatMap((id) => categories.get(id) ?? [])
        .map(sectionOf)
        .filter(({ items }) => items.length > 0);
    }
    return [...categories.values()]
      .filter(({ isMainCategory, hasItems }) => isMainCategory && hasItems)
      .map((category) => ({
        ...sectionOf(category),
        title: capitalizeWords(category.name ?? ''),
        top10Category: categories.get(category.top10ID ?? 0),
      }));
  },
);

/**
 * Tells whether the selection's items were fetched around `itemsPoint`, or the reference point before the first request,
 * so that they can show until the response replaces them. The sections' items tell by their distances, since each was
 * measured from the centre of its query. But the map may have measured all items of a single list anew, so that one tells
 * by its own centre.
 */
export const getHasListsOfThisArea = createSelector(
  [
    getListSections,
    ({ itemsStore }: ListModeState, selected: Category | undefined) =>
      selected?.isOneList ? itemsStore.itemsByCategoryPagination.get(selected.id)?.point : undefined,
    ({ lastReferencePoint }: LastReferencePointState, _: unknown, itemsPoint?: Coordinates | null) =>
      itemsPoint ?? lastReferencePoint,
  ],
  (sections, listCentre, point) => {
    if (listCentre) return isSameArea(listCentre, point);
    const items = sections.flatMap((section) => section.items);
    const isMeasuredFromHere = (item: ItemPropType) =>
      Math.abs((item.distance ?? 0) - (item.distanceTo(point) ?? 0)) < AREA_RADIUS;
    return items.length > 0 && items.every(isMeasuredFromHere);
  },
);
