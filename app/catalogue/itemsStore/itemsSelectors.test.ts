/*
 * Checks the selectors that turn stored item records into what the lists, the map, the search and
 * the carousel show. `stateWith` builds a small state by hand, without reducers, and the selectors
 * add categories and distances to the records. Two things are tested throughout: which items come
 * out in which order, and whether an unchanged result stays the same object. Ids such as 404 have
 * no record and must be skipped.
 */
import { List, Map, OrderedSet } from 'immutable';

import { serverCategory } from '../categories/categoryFixtures';
import { parseCachedCategories } from '../categories/categoryRecord';
import { parseTag } from '../filters/tagRecord';
import { eventRecord, placeRecord } from '../items/itemFixtures';
import type { ItemRecord } from '../items/itemRecord';
import { getCarouselItems } from '../lists/getCarouselItems';
import { getItemsGroupedByMainCategory } from '../lists/getItemsGroupedByMainCategory';
import { getSortedItemsForList, getSortedItemsForMap } from '../lists/itemOrder';
import { getSearchSectioned } from '../lists/itemsSearchSelectors';
import {
  getAllItems,
  getEventsForPlace,
  getFavoriteItems,
  getItem,
  getItemBySlug,
  getItems,
  getItemsForList,
  getItemsForMap,
  getPlaceForEvent,
  hasMoreItemsForCategory,
} from './itemsSelectors';

/**
 * Bars and concerts belong to going out, and pools to sport. The search and grouping tests depend
 * on this tree.
 */
const [goingOut, bars, concerts, sport, pools] = [1, 12, 13, 2, 21] as const;
const { categories } = parseCachedCategories([
  serverCategory(goingOut, { descendants: [{ id: bars }, { id: concerts }] }),
  serverCategory(bars, { parent_id: goingOut }),
  serverCategory(concerts, { parent_id: goingOut }),
  serverCategory(sport, { descendants: [{ id: pools }] }),
  serverCategory(pools, { parent_id: sport }),
]);

const here = { latitude: 45, longitude: 4 };
/**
 * Metres in one degree of latitude, so 2500 metres are about 0.0225 degrees. Moving only north
 * keeps the longitude out of the calculation.
 */
const DEGREE = 111_194.93;

/** Returns a point north of the reference point. */
const addressAt = (meters: number) => ({
  ...here,
  latitude: here.latitude + meters / DEGREE,
  street: null,
  district: null,
  postal_code: null,
  city: null,
  country: null,
});

/**
 * Category 12 is on its last page, 3 of 3, and category 13 on its first. The keys of the object
 * literal are strings, so mapEntries turns them back into numbers.
 */
const stateWith = (...records: ItemRecord[]) => ({
  currentLocale: 'fr',
  referencePoint: here,
  lastReferencePoint: here,
  categories: Map(categories.map((category) => [category.id, category])),
  tags: Map([[5, parseTag({ id: 5, slug: '', translations: [{ locale: 'fr', name: 'Pub irlandais' }] })]]),
  itemsStore: {
    items: Map(records.map((record) => [record.id, record])),
    mapShownItemIDs: OrderedSet<number>(),
    listShownItemIDs: Map<number, OrderedSet<number>>(),
    itemsByCategoryPagination: Map({ 12: 3, 13: 1 }).mapEntries(([id, current_page]) => [
      Number(id),
      { current_page, per_page: 10, total_pages: 3, total_records: 25 },
    ]),
  },
});

const idsOf = (items: Iterable<{ id: number }>) => Array.from(items, ({ id }) => id);

/**
 * Zero stars means that the user hasn't rated the item. Without `featured` the item isn't featured
 * but still has a featuring rating of 99, which the sorting must then ignore.
 */
const rated = (id: number, meters: number, stars: number, featured?: number) =>
  placeRecord({
    id,
    address: addressAt(meters),
    user_rating: stars ? { rating: stars } : null,
    featured: featured !== undefined,
    featuring_rating: featured ?? 99,
  });

test('sorts by quality within each distance band, or by distance alone', () => {
  const state = stateWith(
    rated(1, 4000, 5, 50),
    rated(2, 1200, 5),
    rated(3, 2500, 0, 10),
    rated(4, 1000, 5),
    placeRecord({ id: 5 }),
    rated(6, 1000, 0, 3),
  );
  const items = getItems(state);
  // Read before sorting, so that the last assertion can tell whether the sorting changed the items
  // it was given.
  const distances = items.map(({ distance }) => distance);
  const list = getSortedItemsForList({ itemsStore: { items } }, { userLocation: here });
  const map = getSortedItemsForMap({ itemsStore: { items } }, { userLocation: here });
  // Items 3, 6, 4 and 2 share a band. The featured ones lead, 10 before 3, and then the equally
  // rated ones follow by distance. Item 1 has the highest featuring rating but lies in a farther
  // band at 4000 metres, and item 5 has no position set here.
  expect(idsOf(list)).toEqual([3, 6, 4, 2, 1, 5]);
  // Items 4 and 6 are equally far away; the featured one comes first although it was given later.
  expect(idsOf(map)).toEqual([6, 4, 2, 3, 1, 5]);
  expect(idsOf(getAllItems(state, { list: true }))).toEqual(idsOf(list));
  expect(idsOf(getAllItems(state, { map: true }))).toEqual(idsOf(map));

  expect(list[0]?.distance).toBeCloseTo(2500, 0);
  // One list's distances must not leak into another list.
  expect(items.map(({ distance }) => distance)).toEqual(distances);
});

test('keeps the identity of a list until one of its items changes', () => {
  const start = stateWith(placeRecord({ id: 1 }), placeRecord({ id: 2 }), placeRecord({ id: 3 }));
  const withLists = {
    ...start,
    favoriteItems: { ids: List([404, 2, 1]), onServer: Map<number, boolean>() },
    itemsStore: {
      ...start.itemsStore,
      mapShownItemIDs: OrderedSet([2, 404, 1]),
      listShownItemIDs: Map([
        [bars, OrderedSet([3])],
        [concerts, OrderedSet([1])],
      ]),
    },
  };
  // Exchanges one record and shares everything else with `withLists`, as a reducer would.
  const replace = (record: ItemRecord) => ({
    ...withLists,
    itemsStore: { ...withLists.itemsStore, items: withLists.itemsStore.items.set(record.id, record) },
  });
  const map = getItemsForMap(withLists);
  const lists = getItemsForList(withLists);
  const favorites = getFavoriteItems(withLists);
  expect([idsOf(map), idsOf(favorites), lists.map(idsOf).toObject()]).toEqual([
    [2, 1],
    [2, 1],
    { 12: [3], 13: [1] },
  ]);

  // Item 3 is neither on the map nor a favourite, so both results must be the very same arrays.
  const other = replace(placeRecord({ id: 3, slug: 'new' }));
  expect(getItemsForMap(other)).toBe(map);
  expect(getFavoriteItems(other)).toBe(favorites);
  expect(getItemsForList(replace(placeRecord({ id: 2, slug: 'new' })))).toBe(lists);
  // Only the category that contains the changed item gets a new array.
  expect(getItemsForList(other).get(concerts)).toBe(lists.get(concerts));
  expect(getItemsForList(other).get(bars)).not.toBe(lists.get(bars));

  // The map shows 2 and then 1. The array is new, but item 2 in it is still the old object.
  const shown = getItemsForMap(replace(placeRecord({ id: 1, slug: 'new' })));
  expect([shown[0] === map[0], shown[1] === map[1]]).toEqual([true, false]);
});

test('finds an item by id or slug, the events of a place and the place of an event', () => {
  // Both places have the same slug, so only the category can tell them apart.
  const state = stateWith(
    placeRecord({ id: 1, slug: 'zinc', category_id: [bars], translations: { en: { name: 'No French' } } }),
    placeRecord({ id: 2, slug: 'zinc', category_id: [bars, concerts], events: [4, 404, 3] }),
    eventRecord({ id: 3, slug: 'gig', place_id: 2 }),
    eventRecord({ id: 4 }),
  );
  expect(getItem(state, { itemID: 2 })?.slug).toBe('zinc');
  // No item has the id -1, so the slug decides.
  expect(getItem(state, { itemID: -1, itemSlug: 'gig' })?.id).toBe(3);
  expect(getItem(state, { itemID: 404 })).toBeNull();
  // Only item 2 is in category 13. A category without a matching item gives undefined, whereas a
  // lookup by an unknown id gives null.
  expect(getItemBySlug(state, { itemSlug: 'zinc', categorySlug: 'category_13' })?.id).toBe(2);
  expect(getItemBySlug(state, { itemSlug: 'zinc', categorySlug: 'category_21' })).toBeUndefined();

  // The events keep the order in which the place names them.
  expect(idsOf(getEventsForPlace(state, { itemID: 2 }))).toEqual([4, 3]);
  // Repeated calls must return the same array, or each call would look like a change to whoever
  // compares results.
  expect(getEventsForPlace(state, { itemID: 2 })).toBe(getEventsForPlace(state, { itemID: 2 }));
  expect(getEventsForPlace(state, { itemID: 3 })).toEqual([]);
  expect(getPlaceForEvent(state, { itemID: 3 })?.id).toBe(2);
  // Event 4 finds no place although place 2 names it: the link isn't followed backwards.
  expect(getPlaceForEvent(state, { itemID: 4 })).toBeNull();
});

test('knows whether a category has further pages', () => {
  const hasMore = (categoryID: number | string) =>
    hasMoreItemsForCategory(stateWith().itemsStore, { categoryID });
  // A category without pagination counts as having more, so that its first page can be requested.
  // The string '12' finds the numeric key.
  expect([hasMore('12'), hasMore(13), hasMore(99)]).toEqual([false, true, true]);
});

test('searches names and tags within a category, and suggests the best and the nearest without a text', () => {
  const state = stateWith(
    { ...rated(1, 900, 5), category_id: [bars], translations: { fr: { name: 'Le Pub' } } },
    { ...rated(2, 500, 1), category_id: [concerts], tags: [5] },
    { ...rated(3, 400, 0), category_id: [concerts] },
    { ...rated(4, 300, 0), category_id: [bars] },
    { ...rated(5, 100, 0, 9), category_id: [bars] },
    { ...rated(6, 50, 5), category_id: [pools], tags: [5], translations: { fr: { name: 'Bains' } } },
  );
  const items = getItems(state);
  // Going out, reached as the parent of bars. It covers items 1 to 5 but not item 6.
  const category = items[0]?.category[0]?.parent;
  const search = (searchText: string) =>
    getSearchSectioned(state, { items, searchText, category }).map(({ title, data }) => [title, idsOf(data)]);
  // Spaces and case don't matter. Item 1 matches by name and item 2 by its tag; item 6 has the
  // same tag but lies outside the category.
  expect(search(' PUB ')).toEqual([['search_event_places_title', [1, 2]]]);
  // Nothing in the category matches this text.
  expect(search('bains')).toEqual([['search_event_places_title', [6]]]);
  // The best are the featured item 5, then five stars, then one star. The rest follow by distance,
  // 300 before 400 metres. Item 5 is the nearest of all but isn't repeated in the second section.
  expect(search('')).toEqual([
    ['search_best_rated_title', [5, 1, 2]],
    ['search_nearest_title', [4, 3]],
  ]);
  // The search must sort copies, because the caller's list has to keep its order.
  expect(idsOf(items)).toEqual([1, 2, 3, 4, 5, 6]);
});

test('groups favourites by main category, and ends a carousel with its centre', () => {
  const items = getItems(
    stateWith(
      placeRecord({ id: 1, category_id: [pools] }),
      placeRecord({ id: 2, category_id: [goingOut, 404, concerts, pools] }),
      placeRecord({ id: 3, category_id: [goingOut] }),
      placeRecord({ id: 4, category_id: [bars] }),
    ),
  );
  // Each item is passed in twice and must be counted once. Item 2 appears only under going out
  // although it is also in pools, and item 3, which has no subcategory, appears in no group.
  const groups = Object.values(getItemsGroupedByMainCategory({ items: [...items, ...items] }));
  expect(groups.map(({ category, ids }) => [category.id, ids])).toEqual([
    [goingOut, [2, 4]],
    [sport, [1]],
  ]);

  const [, centerItem] = items;
  if (!centerItem) throw new Error('No items');
  // The centre, item 2, moves to the end, and the others come in reverse: 1, 3, 4 become 4, 3, 1.
  expect(idsOf(getCarouselItems({ items }, { centerItem }))).toEqual([4, 3, 1, 2]);
});
