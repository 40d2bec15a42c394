/*
 * Turns the stored category records into Category models and derives the lists that screens show.
 * getCategories builds the models for the current locale in server order, and the list, filter and
 * professional selectors narrow its result, so they share its models. getMapViewCategories builds
 * from trimmed records instead, and getSelectedCategory builds a single category. Each selector
 * returns the same result until one of its inputs changes, so a stable state gives stable
 * references.
 */
import type { Collection } from 'immutable';
import { createSelector } from 'reselect';

import { modelCache } from '@/core/store/modelCache';
import { getCurrentLocale } from '@/localisation/localeSelectors';

import type { FiltersState } from '../filters/filtersReducers';
import type { CategoriesSlices } from './categoriesReducers';
import { Category } from './Category';
import type { CategoryRecord } from './categoryRecord';
import { inServerOrder } from './inServerOrder';
import { getLinkCategories } from './linkCategoriesSelectors';

type CategoryRecords = CategoriesSlices['categories'];
type Locale = string | null | undefined;

export type CategoriesState = Pick<CategoriesSlices, 'categories'>;

/**
 * A category is built for itself and again as the parent of each child. The cache makes these one
 * object, so parents can be compared by identity.
 */
const categoryFromRecord = modelCache((record: CategoryRecord, parent: Category | null, locale: Locale) =>
  Category.fromJSON(record, parent, locale),
);

/** Returns null when there is no such category. */
export const buildCategory = (id: number, records: CategoryRecords, locale: Locale): Category | null => {
  const record = records.get(id);
  if (!record) return null;
  // This climbs to the root: 22 builds 21, which builds 20. It ends only if the parent ids form no
  // cycle, which parseCachedCategories ensures by dropping cyclic categories. A parent without a
  // record gives null, as for a root.
  const parent = record.parent_id ? buildCategory(record.parent_id, records, locale) : null;
  return categoryFromRecord(record, parent, locale);
};

/**
 * Only the ids are walked here, and inServerOrder keys the sorted models by id again.
 */
const buildAll = (records: CategoryRecords, locale: Locale) =>
  inServerOrder(
    records
      .keySeq()
      .map((id) => buildCategory(id, records, locale))
      .filter((category) => category !== null),
  );

const getRecords = (state: CategoriesState) => state.categories;

export const getCategories = createSelector([getRecords, getCurrentLocale], buildAll);
export const getAllCategories = getCategories;

/**
 * The result is undefined when no category is the events category.
 */
export const getMainEventCategoryID = createSelector(
  [getCategories],
  (categories) => categories.find(({ isEventsCategory }) => isEventsCategory)?.id,
);

/** Returns the categories for the list mode and the filters. */
export const getListViewCategories = createSelector([getCategories], (categories) =>
  categories.filter(({ hasItems }) => hasItems),
);

/** Returns the categories that have items, and their parents. Subcategories without items are left out. */
export const getMapViewCategories = createSelector(
  [(state: CategoriesSlices) => state.categoriesWithItems, getRecords, getCurrentLocale],
  (withItems, records, locale) => {
    // Only direct parents are looked up: an item in 22 brings in 21, but not 20. A root or an
    // unknown id gives undefined, which is dropped on the next line.
    const parents = withItems.toSeq().map((id) => records.get(id)?.parent_id);
    const shown = withItems.union(parents.filter((id) => id !== undefined));
    // The record is copied, because the stored one also serves the other selectors. With items in
    // 11 only, the descendants [11, 404] of category 10 become [11].
    const shownRecords = records
      .filter(({ id }) => shown.has(id))
      .map((record) => ({ ...record, descendants: record.descendants.filter((id) => withItems.has(id)) }));
    return buildAll(shownRecords, locale);
  },
);

/** Leaves out the children of link categories. */
export const getFilteredCategories = createSelector(
  [getCategories, getRecords, getLinkCategories],
  (categories, records, linkCategories) =>
    categories.filter(({ id }) => {
      // A parent id can point to a link, since the server lists both kinds together.
      const parentID = records.get(id)?.parent_id;
      return parentID === undefined || !linkCategories.has(parentID);
    }),
);

/**
 * getCategoriesForSelector reads these two fields separately, so a new props object with equal
 * values causes no recomputation. A missing isForEvent counts as false.
 */
type SelectorProps = { mainEventCategoryID?: number; isForEvent?: boolean };

/** Returns the main categories and subcategories that a professional can assign to a place or an event. */
export const getCategoriesForSelector = createSelector(
  [
    getFilteredCategories,
    (_state: unknown, { mainEventCategoryID }: SelectorProps) => mainEventCategoryID,
    (_state: unknown, { isForEvent }: SelectorProps) => !!isForEvent,
  ],
  (categories, mainEventCategoryID, isForEvent) =>
    categories
      .valueSeq()
      .filter(({ id, hasSubcategories }) =>
        isForEvent ? id === mainEventCategoryID : id !== mainEventCategoryID && hasSubcategories,
      )
      .map(({ id, name, subcategoriesIDs }) => ({
        value: id,
        label: name,
        subcategoriesIDs: subcategoriesIDs
          .map((subcategoryID) => categories.get(subcategoryID))
          .filter((category) => category !== undefined),
      }))
      .toArray(),
);

/** It works on both models and records. */
export const getCategoryBySlug = <Entry extends { slug: string }>(
  { categories }: { categories: Collection<number, Entry> },
  { categorySlug }: { categorySlug: string },
): Entry | null => categories.find(({ slug }) => slug === categorySlug) ?? null;

/** Returns the category selected in the filters. */
export const getSelectedCategory = createSelector(
  [(state: FiltersState) => state.selectedCategoryID, getRecords, getCurrentLocale],
  buildCategory,
);

type Choice = { label: Category['name']; value: number };

export const getCategoriesForFilters = createSelector([getListViewCategories], (categories) => {
  const mainCategories: Choice[] = [];
  const subCategories: { [parentID: number]: Choice[] } = {};
  for (const { id, name, parentID } of categories.values()) {
    // A root goes to the main choices, and a child to the array under its parent's id, created at
    // the first child. That key can exist without a matching main choice, when the parent has no
    // items.
    const siblings = parentID === undefined ? mainCategories : (subCategories[parentID] ??= []);
    siblings.push({ label: name, value: id });
  }
  // toMap gives an unordered map, meant for lookups by id. The two arrays keep the server's order.
  return { mainCategories, subCategories, allCategories: categories.toMap() };
});
