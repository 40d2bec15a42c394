import { isMap, type Map } from 'immutable';
import { createSelector } from 'reselect';

import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { currentMinute } from '@/core/time/minuteClock';

import type { Category } from '../categories/Category';
import type { FiltersState } from '../filters/filtersReducers';
import { STATUS_FILTER_ALL } from '../filters/openingStatusFilter';
import type { ItemPropType } from '../items/ItemFactory';
import {
  type Condition,
  hasOpeningStatus,
  hasOptions,
  hasTags,
  isInCityOrDistrict,
  isInNumberRanges,
  isTrueFor,
  takesPlaceOn,
} from './itemConditions';

type ItemList = readonly ItemPropType[];
/** The list mode keys its items by category. */
type ItemLists = Map<number, ItemList>;
type Items = ItemList | ItemLists;

const isByCategory = (items: Items): items is ItemLists => isMap(items);

type WithCategory<Given extends Items> = { items: Given; selectedCategory?: Category | null };

const none: ItemList = [];

/**
 * Narrows the items to a category. In list mode a subcategory has its own list. The map may still hold the items of the
 * previous category, whose request the next one has not replaced yet.
 */
export function getItemsForSelectedCategory(props: WithCategory<ItemList>): ItemList;
export function getItemsForSelectedCategory(props: WithCategory<Items>): Items;
export function getItemsForSelectedCategory({ items, selectedCategory }: WithCategory<Items>) {
  if (!selectedCategory) return items;
  const { id, isMainCategory, subcategoriesIDs } = selectedCategory;
  if (isByCategory(items)) {
    return isMainCategory
      ? items.filter((_list, categoryID) => subcategoriesIDs.includes(categoryID))
      : items.get(id, none);
  }
  return items.filter((item) => item.matchCategory(selectedCategory));
}

/** Returns the same collection when no filter has a selection. */
const applyConditions = (items: Items, conditions: Condition[]): Items => {
  const given = conditions.filter((condition) => condition !== null);
  if (given.length === 0) return items;
  const keep = (list: ItemList) => list.filter((item) => given.every((isMet) => isMet(item)));
  return isByCategory(items) ? items.map(keep) : keep(items);
};

export const getItemsMatchingSelectedFilterDates = ({
  items,
  selectedFilterDates,
}: {
  items: Items;
  selectedFilterDates: FiltersState['selectedFilterDates'];
}) => applyConditions(items, [takesPlaceOn(selectedFilterDates)]);

type Selections = WithCategory<Items> &
  Pick<
    FiltersState,
    | 'selectedFilterTags'
    | 'selectedFilterDates'
    | 'selectedFilterAttributes'
    | 'selectedFilterCityDistrict'
    | 'selectedFilterOpeningStatus'
    | 'selectedFilterBooleans'
    | 'selectedFilterNumberRange'
  >;

/** Results filtered by opening status expire each minute. `useOpeningStatusClock` has them selected again. */
const getMinuteOfOpeningStatus = ({ selectedFilterOpeningStatus: status }: Selections) =>
  status === STATUS_FILTER_ALL ? 0 : currentMinute();

const filterItems = createSelector(
  [
    ({ items }: Selections) => items,
    ({ selectedCategory }: Selections) => selectedCategory,
    ({ selectedFilterTags }: Selections) => selectedFilterTags,
    ({ selectedFilterAttributes }: Selections) => selectedFilterAttributes,
    ({ selectedFilterCityDistrict }: Selections) => selectedFilterCityDistrict,
    ({ selectedFilterOpeningStatus }: Selections) => selectedFilterOpeningStatus,
    ({ selectedFilterDates }: Selections) => selectedFilterDates,
    ({ selectedFilterBooleans }: Selections) => selectedFilterBooleans,
    ({ selectedFilterNumberRange }: Selections) => selectedFilterNumberRange,
    getMinuteOfOpeningStatus,
  ],
  (items, selectedCategory, tags, options, cityDistrict, openingStatus, dates, booleans, numberRanges) =>
    applyConditions(getItemsForSelectedCategory({ items, selectedCategory }), [
      hasTags(tags),
      hasOptions(options),
      isInCityOrDistrict(cityDistrict),
      hasOpeningStatus(openingStatus),
      takesPlaceOn(dates),
      isTrueFor(booleans),
      isInNumberRanges(numberRanges),
    ]),
  // An equal result keeps its identity.
  { memoizeOptions: { resultEqualityCheck: isDeepEqual } },
);

/** Returns the items for the home screen: those of the selected category that match all selected filters. */
export function getItemsForSelectedCategoryAndFilters(props: Selections & { items: ItemList }): ItemList;
export function getItemsForSelectedCategoryAndFilters(props: Selections): Items;
export function getItemsForSelectedCategoryAndFilters(props: Selections) {
  return filterItems(props);
}
