/*
 * Runs the real item reducers, combined as in a store, against hand-made actions and checks the
 * resulting state. Each test starts from `initial` or from `withItems`, folds actions over it with
 * `after`, and reads `itemsStore` or `favoriteItems`. No request is made: `success` builds the
 * action that would follow an answer, with the request's own arguments in `meta`. Several tests
 * compare with toBe, because the reducers must return the same object when nothing has changed.
 */
import { List, Map, OrderedSet } from 'immutable';
import { combineReducers } from 'redux';

import type { AnyAction as Action } from '@/core/store/actions';

import { eventRecord, placeRecord } from '../items/itemFixtures';
import { calculateNewRating } from '../items/itemRating';
import type { ItemRecord } from '../items/itemRecord';
import { favoriteKey } from './favoriteItemsReducer';
import { itemsReducers } from './itemsReducers';

const reducer = combineReducers(itemsReducers);
type State = ReturnType<typeof reducer>;

/**
 * No reducer knows this type, so each one returns its default state.
 */
const initial = reducer(undefined, { type: '' });
const after = (state: State, ...actions: Action[]) => actions.reduce(reducer, state);
const success = (type: string, payload: unknown, meta?: unknown): Action => ({
  type,
  phase: 'success',
  payload,
  meta,
});

/**
 * Stores the records through a search answer, so they take the same way into the state as real
 * ones.
 */
const withItems = (...records: ItemRecord[]) =>
  after(initial, success('FETCH_SEARCH_ITEMS', { items: records }));

const places = (...ids: number[]) => ids.map((id) => placeRecord({ id }));
/**
 * The numbers agree with each other: 25 records at 10 per page make 3 pages.
 */
const page = (current_page: number) => ({
  current_page,
  per_page: 10,
  total_pages: 3,
  total_records: 25,
});
/**
 * The category id is a string here, as `ID` allows, while the subcategory ids are numbers.
 */
const categoryPage = (items: ItemRecord[], reset: boolean, subcategoriesIDs: number[] = []) =>
  success(
    'FETCH_CATEGORY_ITEMS',
    { items, pagination: page(reset ? 1 : 2) },
    { categoryID: '10', reset, subcategoriesIDs },
  );

/** Plain values give a readable diff when a test fails. */
const listsIn = ({ itemsStore }: State) => itemsStore.listShownItemIDs.map((ids) => [...ids]).toObject();

test('an item that is fetched again on its own keeps the distance from its list', () => {
  const listed = withItems(placeRecord({ id: 1, distance: 32 }));
  const fetched = after(
    listed,
    success('FETCH_ITEM', placeRecord({ id: 1, slug: 'renamed', distance: 392 })),
  );
  // The new slug is taken over, but the distance stays 32 instead of becoming 392, so the item
  // keeps its place in the list it came from.
  expect(fetched.itemsStore.items.get(1)).toMatchObject({ slug: 'renamed', distance: 32 });
});

test('appends pages to the list of a category, and resets it on the first page', () => {
  const start = after(initial, categoryPage(places(1, 3, 4), true));
  const second = after(start, categoryPage(places(3, 8), false));
  // Item 3 comes again on the second page. It isn't doubled but moves to its place in the newer
  // page: 1, 3, 4 followed by 3, 8 gives 1, 4, 3, 8.
  expect(listsIn(second)).toEqual({ 10: [1, 4, 3, 8] });
  // Looking up the number 10 proves that the reducer converts the string '10' from `meta`. The
  // plain object from `listsIn` can't show this, since its keys are strings anyway.
  expect(second.itemsStore.itemsByCategoryPagination.get(10)).toEqual(page(2));
  expect(listsIn(after(start, categoryPage(places(3, 8), true)))).toEqual({ 10: [3, 8] });
});

test('distributes a page among the subcategories', () => {
  const items = [
    placeRecord({ id: 1, category_id: [11] }),
    placeRecord({ id: 2, category_id: [12, 13] }),
    placeRecord({ id: 3, category_id: [10] }),
  ];
  const state = after(initial, categoryPage(items, true, [11, 12]));
  // Category 13 gets no list although item 2 belongs to it, because only 11 and 12 were named in
  // the request. Item 3 belongs to 10 directly and appears in no subcategory.
  expect(listsIn(state)).toEqual({ 10: [1, 2, 3], 11: [1], 12: [2] });
});

test('stores the first pages of several categories', () => {
  const pages = (reset: boolean, ...items: ItemRecord[]) =>
    success('FETCH_CATEGORIES_ITEMS', [{ categoryID: 10, items, pagination: page(1) }], { reset });
  const start = after(initial, pages(true, ...places(1, 2)));
  // An empty page without a reset leaves the list alone. With a reset it empties the list but
  // keeps the category's key.
  expect(listsIn(after(start, pages(false)))).toEqual({ 10: [1, 2] });
  expect(listsIn(after(start, pages(true)))).toEqual({ 10: [] });
});

test('keeps the same state for an identical response', () => {
  // A function, so that the second round brings equal but newly created objects. The reducers
  // therefore have to compare contents, and removing the unstored item 404 must not create a new
  // state either.
  const answers = () => [
    success('FETCH_ITEMS', { items: places(1, 2) }),
    categoryPage(places(1, 2), true),
    success('REMOVE_ITEM', 404),
  ];
  const state = after(initial, ...answers());
  expect(after(state, ...answers()).itemsStore).toBe(state.itemsStore);
});

test('changes a favourite optimistically, and rolls back on failure', () => {
  // The phases of one change share only the item id in `meta`; there is no payload to read.
  const change = (type: string, phase: Action['phase']): Action => ({ type, phase, meta: { itemID: 1 } });
  const start = after(withItems(placeRecord({ followers_count: '2' })), {
    type: 'SET_FAVORITE_ITEMS',
    payload: [5],
  });
  const seen = (state: State) => [
    state.favoriteItems.ids.toArray(),
    state.itemsStore.items.get(1)?.followers_count,
  ];

  const marked = after(start, change('MARK_ITEM_AS_FAVORITE', 'start'));
  // The id goes to the front of the list at once, while the follower count waits for the server's
  // success.
  expect(seen(marked)).toEqual([[1, 5], '2']);
  expect(seen(after(marked, change('MARK_ITEM_AS_FAVORITE', 'failure')))).toEqual([[5], '2']);
  const kept = after(marked, change('MARK_ITEM_AS_FAVORITE', 'success'));
  // The count arrives as the string '2' and has to be added to as a number, giving 3 and not '21'.
  expect(seen(kept)).toEqual([[1, 5], 3]);

  const unmarked = after(kept, change('UNMARK_ITEM_AS_FAVORITE', 'start'));
  expect(seen(unmarked)).toEqual([[5], 3]);
  // A failed unmark puts the id back, and the count was never lowered.
  expect(seen(after(unmarked, change('UNMARK_ITEM_AS_FAVORITE', 'failure')))).toEqual([[1, 5], 3]);

  // Two changes of the same item overlap and both fail. `newerInStore` tells the first failure
  // that a later change of item 1 is already in the store. The result must be the list from before
  // both; undoing just the unmark would bring item 1 back.
  const refused = after(
    start,
    change('MARK_ITEM_AS_FAVORITE', 'start'),
    change('UNMARK_ITEM_AS_FAVORITE', 'start'),
    { ...change('MARK_ITEM_AS_FAVORITE', 'failure'), newerInStore: new Set([favoriteKey(1)]) },
    change('UNMARK_ITEM_AS_FAVORITE', 'failure'),
  );
  expect(seen(refused)).toEqual([[5], '2']);

  // Unmarking with the fixture's default count ends at 0, not at a negative number or NaN.
  const unknown = after(withItems(placeRecord()), change('UNMARK_ITEM_AS_FAVORITE', 'success'));
  expect(seen(unknown)).toEqual([[], 0]);
});

// A first rating adds a vote: (4 × 1 + 2) / 2 = 3. A changed rating replaces the old vote and
// keeps the count: (3 × 2 - 2 + 5) / 2 = 4.5. Numeric strings count as numbers. When the count is
// 0, a previous rating can't be part of the average, so the new one stands alone; a previous
// rating of 0 means none.
test.each([
  { average: 4, count: 1, rating: 2, previous: undefined, next: { average: 3, count: 2 } },
  { average: 3, count: 2, rating: 5, previous: 2, next: { average: 4.5, count: 2 } },
  { average: '4.0', count: '1', rating: 2, previous: undefined, next: { average: 3, count: 2 } },
  { average: 0, count: 0, rating: 5, previous: 3, next: { average: 5, count: 1 } },
  { average: null, count: undefined, rating: 4, previous: 0, next: { average: 4, count: 1 } },
])('rates $rating after $previous: $average of $count becomes $next', (given) => {
  expect(calculateNewRating(given.average, given.count, given.rating, given.previous)).toEqual(given.next);
  const rated = after(
    withItems(
      placeRecord({
        rating: { average: given.average, count: given.count },
        user_rating: given.previous ? { rating: given.previous } : null,
      }),
    ),
    success('RATE_ITEM', { itemID: 1, rating: given.rating }, { itemID: 1 }),
  );
  expect(rated.itemsStore.items.get(1)).toMatchObject({
    rating: given.next,
    user_rating: { rating: given.rating },
  });
});

test('adds items from favourites, posts and visits without overwriting stored ones', () => {
  const known = placeRecord({ id: 1, category_id: [7], updated_at: '2026-03-05T12:00:00Z' });
  const bare = placeRecord({ id: 2, category_id: [], slug: 'bare' });
  const server = (id: number) => ({ id, slug: `new-${id}`, translations: [{ locale: 'fr', name: 'Neuf' }] });
  const venue = (id: number) => placeRecord({ id, category_id: [8], slug: `venue-${id}` });

  // The favourites come as two lists, places first and events second, which is where items 3 and 4
  // get their type. Items 9 and 10 consist of an id alone, and a missing postable is null.
  const state = after(
    withItems(known, bare),
    // The cache holds only the id of a new favourite.
    success('FETCH_FAVORITE_ITEMS', [[server(1), server(3), { id: 9 }], [server(4)]]),
    success('FETCH_USER_FAN_WALL_POSTS', {
      data: [{ postable: venue(1) }, { postable: venue(2) }, { postable: null }, { postable: { id: 10 } }],
    }),
    success('FETCH_USER_CHECK_INS', { data: [{ venue: venue(5) }, { venue: venue(3) }] }),
  );
  // Item 9 counts as a favourite although it has no record, so readers of `ids` must expect ids
  // that `items` lacks.
  expect(state.favoriteItems.ids).toEqual(List([1, 3, 9, 4]));
  const { items } = state.itemsStore;
  expect(items.keySeq().sort().toArray()).toEqual([1, 2, 3, 4, 5]);
  expect(items.get(1)).toBe(known);
  // An empty category list is the one gap that the venue fills; the stored slug stays.
  expect(items.get(2)).toEqual({ ...bare, category_id: [8] });
  // The favourite came without categories, and the later visit supplied them without replacing the
  // slug.
  expect(items.get(3)).toMatchObject({ slug: 'new-3', type: 'place', category_id: [8] });
  expect(items.get(4)).toMatchObject({ type: 'event' });

  // One minute newer than the stored record, which is what lets this version replace it. The time
  // is also written with an offset instead of Z.
  const changed = { ...server(1), updated_at: '2026-03-05T12:01:00+00:00' };
  const refreshed = after(state, success('FETCH_FAVORITE_ITEMS', [[changed], []]));
  expect(refreshed.itemsStore.items.get(1)).toMatchObject({ slug: 'new-1' });
});

test('stores a single item, updates its followers and removes it', () => {
  const draft = eventRecord({ id: 6 });
  const followers = success('FETCH_ITEM_FOLLOWERS', { totalCount: 12 }, { itemID: 6 });
  // An undefined payload must neither throw nor store anything. Item 7 is stored and then removed,
  // so only item 6 is left.
  const state = after(
    initial,
    { type: 'SET_ITEM', payload: draft },
    { type: 'SET_ITEM', payload: undefined },
    success('SET_ITEM_CACHE', placeRecord({ id: 7 })),
    followers,
    success('REMOVE_ITEM', 7),
  );
  expect(state.itemsStore.items.toObject()).toEqual({ 6: { ...draft, followers_count: 12 } });
  // The same follower count again must not produce a new state.
  expect(after(state, followers).itemsStore).toBe(state.itemsStore);
});

test('clears everything on logout', () => {
  const full = after(initial, success('FETCH_ITEMS', { items: places(1) }), categoryPage(places(1), true), {
    type: 'SET_FAVORITE_ITEMS',
    payload: [1],
  });
  const { itemsStore, favoriteItems } = after(
    full,
    { type: 'SET_CURRENT_USER', payload: null },
    { type: 'RESET' },
  );
  // The expectation spells out every key of `itemsStore`, so a slice added there has to be added
  // here too.
  expect([favoriteItems.ids, itemsStore]).toEqual([
    List(),
    {
      items: Map(),
      mapShownItemIDs: OrderedSet(),
      listShownItemIDs: Map(),
      itemsByCategoryPagination: Map(),
    },
  ]);
});
