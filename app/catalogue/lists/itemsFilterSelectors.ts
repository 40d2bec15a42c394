import { isMap, type Map } from 'immutable';
import { createSelector } from 'reselect';

import { isDeepEqual } from '@/core/collections/isDeepEqual';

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
/** By category, as the list mode has them. */
type ItemLists = Map<number, ItemList>;
type Items = ItemList | ItemLists;

const isByCategory = (items: Items): items is ItemLists => isMap(items);

type WithCategory<Given extends Items> = { items: Given; selectedCategory?: Category | null };

const none: ItemList = [];

/** The items of a category. A subcategory has a list of its own among those by category; a map shows it alone. */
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
  return isMainCategory
    ? items.filter(({ category }) => category.some(({ parentID }) => parentID === id))
    : items;
}

/** Leaves the very same items when nothing is chosen in any filter. */
const keepWhatMeets = (items: Items, conditions: Condition[]): Items => {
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
}) => keepWhatMeets(items, [takesPlaceOn(selectedFilterDates)]);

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

/** Places open and close without any action: what was found by opening hours holds for a minute. */
const getMinuteOfOpeningStatus = ({ selectedFilterOpeningStatus: status }: Selections) =>
  status === STATUS_FILTER_ALL ? 0 : Math.floor(Date.now() / 60_000);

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
    keepWhatMeets(getItemsForSelectedCategory({ items, selectedCategory }), [
      hasTags(tags),
      hasOptions(options),
      isInCityOrDistrict(cityDistrict),
      hasOpeningStatus(openingStatus),
      takesPlaceOn(dates),
      isTrueFor(booleans),
      isInNumberRanges(numberRanges),
    ]),
  // The same items again are the same list again.
  { memoizeOptions: { resultEqualityCheck: isDeepEqual } },
);

/** What the home screen shows: the items of the selected category that meet all chosen filters. */
export function getItemsForSelectedCategoryAndFilters(props: Selections & { items: ItemList }): ItemList;
export function getItemsForSelectedCategoryAndFilters(props: Selections): Items;
export function getItemsForSelectedCategoryAndFilters(props: Selections) {
  return filterItems(props);
}
