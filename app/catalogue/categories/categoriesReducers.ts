/*
 * Keeps the category state in Immutable maps and sets. The slices made by replacedWithCategories
 * are each rebuilt from the same parsed payload, so categories, filters, tags and options stay in
 * step. Links are stored apart, from their own action or from the other half of a fetched payload.
 * The categories with items are gathered from item actions instead.
 */
import { Map, Set } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { keepIfEqual } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { keptAtLogout } from '@/core/store/keptAtLogout';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import type { AttributeValueOptionRecord, FilterRecord } from '../filters/filterRecord';
import type { TagRecord } from '../filters/tagRecord';
import type { CategoryRecord, ParsedCategories } from './categoryRecord';
import type { LinkCategoryRecord } from './linkCategoryRecord';

/**
 * Records that share an id become one entry, and the last one wins, so a filter listed by two
 * categories is stored once.
 */
const byID = <Entry extends { id: number }>(records: readonly Entry[]) =>
  Map(records.map((record): [number, Entry] => [record.id, record]));

/** Makes a reducer whose state is replaced whenever categories arrive, from the server or from the cache. */
export const replacedWithCategories = <State>(initial: State, read: (parsed: ParsedCategories) => State) =>
  keptAtLogout((state: State = initial, { type, phase, payload }): State => {
    // This action has no phase and carries the parsed categories directly, so it must be handled
    // before the phase check. A fetch wraps them in `establishments`.
    if (type === actionTypes.SET_CATEGORIES) return keepIfEqual(state, read(payload));
    if (type !== actionTypes.FETCH_CATEGORIES || phase !== 'success') return state;
    return keepIfEqual(state, read(payload.establishments));
  });

const categories = replacedWithCategories(Map<number, CategoryRecord>(), (parsed) => byID(parsed.categories));

/**
 * Records 10 (no parent) and 11 (parent 10) give the set {10}.
 */
const parentCategoriesIDs = replacedWithCategories(Set<number>(), (parsed) =>
  Set(parsed.categories.filter(({ parent_id }) => !parent_id).map(({ id }) => id)),
);

const filters = replacedWithCategories(Map<number, FilterRecord>(), (parsed) => byID(parsed.filters));

const tags = replacedWithCategories(Map<number, TagRecord>(), (parsed) => byID(parsed.tags));

const attributeValues = replacedWithCategories(Map<number, AttributeValueOptionRecord>(), (parsed) =>
  byID(parsed.attribute_values),
);

/**
 * Links have their own action and sit beside `establishments` in the payload, so
 * replacedWithCategories can't read them.
 */
const linkCategories = (
  state: Map<number, LinkCategoryRecord> = Map(),
  { type, phase, payload }: Action,
): Map<number, LinkCategoryRecord> => {
  if (type === actionTypes.SET_LINK_CATEGORIES) return keepIfEqual(state, byID(payload));
  if (type !== actionTypes.FETCH_CATEGORIES || phase !== 'success') return state;
  return keepIfEqual(state, byID(payload.links));
};

type Categorised = { category_id?: readonly number[] } | null | undefined;

/**
 * An absent item and an item without categories both count as an empty list.
 */
const categoryIDsOf = (item: Categorised) => item?.category_id ?? [];

/** Tracks the categories of the items received so far. The map's category bar shows only these. */
const categoriesWithItems = (state: Set<number> = Set(), { type, phase, payload }: Action): Set<number> => {
  if (type === actionTypes.SET_ITEM) return state.union(categoryIDsOf(payload));
  if (phase !== 'success') return state;
  switch (type) {
    case actionTypes.FETCH_ITEMS: {
      // A full list replaces the set, so a category whose items are gone leaves it, whereas a
      // single item only adds to it.
      const ids = Set<number>(payload.items.flatMap(categoryIDsOf));
      return keepIfEqual(state, ids);
    }
    case actionTypes.FETCH_CATEGORY_ITEMS:
      // Only the first item is read. In an empty list it is undefined, which adds nothing.
      return state.union(categoryIDsOf(payload.items[0]));
    case actionTypes.FETCH_ITEM:
    case actionTypes.SET_ITEM_CACHE:
      return state.union(categoryIDsOf(payload));
    default:
      return state;
  }
};

export const categoriesReducers = {
  fetchCategoriesRequest: makeAsyncActionReducer(actionTypes.FETCH_CATEGORIES),
  categories,
  parentCategoriesIDs,
  linkCategories: keptAtLogout(linkCategories),
  filters,
  tags,
  attributeValues,
  categoriesWithItems: keptAtLogout(categoriesWithItems),
};

export type CategoriesSlices = StateOf<typeof categoriesReducers>;
