import { is, type Map } from 'immutable';
import { createSelector } from 'reselect';

import { arraysAreEqual } from '@/core/collections/arraysAreEqual';
import { modelCache } from '@/core/store/modelCache';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import { type CategoriesState, getCategories } from '../categories/categoriesSelectors';
import { ItemFactory, type ItemPropType } from '../items/ItemFactory';
import type { ItemRecord } from '../items/itemRecord';
import { inListOrder, inMapOrder } from '../lists/itemOrder';
import type { LastReferencePointState } from '../referencePoint/referencePointReducer';
import type { ItemRecords } from './itemRecordsReducer';
import type { FavoriteItemsState, ItemsState, ItemsStore } from './itemsReducers';

export type CatalogueState = ItemsState & CategoriesState & LocaleState;

type WithItemID = { itemID: number };

const getRecords = (state: ItemsState) => state.itemsStore.items;

export const isFavoriteItem = (state: FavoriteItemsState, { itemID }: WithItemID) =>
  state.favoriteItems.ids.includes(itemID);

export const getUserItemRate = (state: ItemsState, { itemID }: WithItemID) =>
  getRecords(state).get(itemID)?.user_rating?.rating;

/** Returns a function from record to model. Models are cached across lists and screens. */
const getModelOf = createSelector(
  [getRecords, getCategories, getCurrentLocale],
  (records, categories, locale) => (record: ItemRecord | undefined) =>
    record ? ItemFactory.fromSerialization(record, categories, records, locale) : null,
);

/** Returns a function from id to model, as the input of selectors that join other records with their items. */
export const getItemLookup = createSelector(
  [getRecords, getModelOf],
  (records, modelOf) => (itemID: number) => modelOf(records.get(itemID)),
);

const isDisplayable = (item: ItemPropType | null) => item !== null;

export const getItems = createSelector([getRecords, getModelOf], (records, modelOf) =>
  records.valueSeq().map(modelOf).filter(isDisplayable).toArray(),
);

/** Returns all items with their distance from the reference point, for editions that load them all. */
export const getAllItems = (
  state: CatalogueState & LastReferencePointState,
  { list = false, map = false } = {},
): readonly ItemPropType[] => {
  if (list) return getAllItemsInListOrder(state);
  return map ? getAllItemsInMapOrder(state) : getItems(state);
};

const getPoint = (state: LastReferencePointState) => state.lastReferencePoint;
const getAllItemsInListOrder = createSelector([getItems, getPoint], inListOrder);
const getAllItemsInMapOrder = createSelector([getItems, getPoint], inMapOrder);

type IDs = Iterable<number> & object;

const listsOfIDs = new WeakMap<IDs, readonly ItemPropType[]>();

/**
 * Returns the models of the ids, in order. The array keeps its identity while its models do, so changes to other items
 * cause no re-render.
 */
const listItems = (ids: IDs, records: ItemRecords, modelOf: ReturnType<typeof getModelOf>) => {
  const items = Array.from(ids, (id) => modelOf(records.get(id))).filter(isDisplayable);
  const previous = listsOfIDs.get(ids);
  if (previous && arraysAreEqual(previous, items)) return previous;
  listsOfIDs.set(ids, items);
  return items;
};

/** Returns the result of the last map query, in the server's order. */
export const getItemsForMap = createSelector(
  [(state: ItemsState) => state.itemsStore.mapShownItemIDs, getRecords, getModelOf],
  listItems,
);

/** Returns the list of each category, in the server's order. */
export const getItemsForList = createSelector(
  [(state: ItemsState) => state.itemsStore.listShownItemIDs, getRecords, getModelOf],
  (lists, records, modelOf): Map<number, readonly ItemPropType[]> =>
    lists.map((ids) => listItems(ids, records, modelOf)),
  { memoizeOptions: { resultEqualityCheck: is } },
);

/** Returns the user's favourites in the order of `favoriteItems`. */
export const getFavoriteItems = createSelector(
  [(state: FavoriteItemsState) => state.favoriteItems.ids, getRecords, getModelOf],
  listItems,
);

const recordWithSlug = modelCache((records: ItemRecords, slug: string) =>
  records.find((record) => record.slug === slug),
);

/** Finds an item by id, or by slug when a deep link gave only that. */
export const getItem = (
  state: CatalogueState,
  { itemID, itemSlug }: { itemID?: number | null; itemSlug?: string | null },
) => {
  const records = getRecords(state);
  const record = itemID ? records.get(itemID) : undefined;
  return getModelOf(state)(record ?? (itemSlug ? recordWithSlug(records, itemSlug) : undefined));
};

/** Finds the item of a deep link, which also names one of its categories. */
export const getItemBySlug = (
  state: CatalogueState,
  { itemSlug, categorySlug }: { itemSlug: string; categorySlug: string },
) =>
  getRecords(state)
    .valueSeq()
    .filter(({ slug }) => slug === itemSlug)
    .filter(({ category_id }) => category_id.some((id) => state.categories.get(id)?.slug === categorySlug))
    .map(getModelOf(state))
    .find(isDisplayable);

const noEvents: readonly ItemPropType[] = [];

/** Returns the events that a place hosts. */
export const getEventsForPlace = (state: CatalogueState, { itemID }: WithItemID) => {
  const records = getRecords(state);
  const place = records.get(itemID);
  return place?.type === 'place' ? listItems(place.events, records, getModelOf(state)) : noEvents;
};

/** Returns the venue of an event. */
export const getPlaceForEvent = (state: CatalogueState, props: Parameters<typeof getItem>[1]) => {
  const event = getItem(state, props);
  return event?.isAnEvent ? getItem(state, { itemID: event.placeID }) : null;
};

export const hasMoreItemsForCategory = (
  { itemsByCategoryPagination }: Pick<ItemsStore, 'itemsByCategoryPagination'>,
  { categoryID }: { categoryID: number | string },
) => {
  const pagination = itemsByCategoryPagination.get(Number(categoryID));
  return !pagination || pagination.current_page < pagination.total_pages;
};
