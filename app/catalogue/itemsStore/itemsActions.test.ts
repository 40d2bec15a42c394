/*
 * Runs the item actions, their reducers and the API client together against a fake server, and
 * checks the requests sent and the state that results. `createCatalogue` builds a new store and
 * passes the path of each request to the test's own `answer` function. Several tests hold a
 * response back or swap the answer midway, to fix the order in which things arrive. The
 * favourites' cache is the app's module-level one, not part of that store.
 */
import { Map } from 'immutable';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { caches } from '@/core/cache/caches';
import { datesBetween } from '@/core/dates/dateRanges';
import { ApiClient } from '@/core/http/ApiClient';
import type { Dispatch } from '@/core/store/actions';
import { notFoundError } from '@/core/store/missingRecords';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import { responseOf } from '@/core/store/storeFixtures';
import { waitDelay } from '@/core/time/waitDelay';
import { setCurrentUser } from '@/core/user/currentUserActions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { currentUser } from '@/core/user/currentUserReducers';
import { usageAnalytics } from '@/platform/usageAnalytics';
import { cleanCurrentMessage, showFailure } from '@/screen/banners/infoMessageActions';
import { infoMessage } from '@/screen/banners/infoMessageReducer';

import { setCategories } from '../categories/categoriesActions';
import { categoriesReducers } from '../categories/categoriesReducers';
import type { FilterRecord } from '../filters/filterRecord';
import {
  changeFilterNumberRange,
  selectFilterAttribute,
  selectFilterTag,
  setFilterDates,
  toggleBooleanFilterAttribute,
} from '../filters/filtersActions';
import { filtersReducers } from '../filters/filtersReducers';
import { eventRecord, placeRecord } from '../items/itemFixtures';
import type { ItemRecord } from '../items/itemRecord';
import { setReferencePoint } from '../referencePoint/referencePointActions';
import { referencePointReducers } from '../referencePoint/referencePointReducer';
import { FavoritesApi, newestFirst } from './FavoritesApi';
import {
  fetchCategoriesItems,
  fetchCategoryItems,
  fetchItem,
  fetchItems,
  forgetOldItems,
  rateItem,
  searchItems,
  setFavoriteItems,
  setItem,
  unmarkItemAsFavorite,
} from './itemsActions';
import { itemsReducers } from './itemsReducers';

const serverItem = (id: number) => ({ id, slug: `item-${id}`, item_type: 'places' });
const meta = (current_page: number) => ({ current_page, per_page: 10, total_pages: 5, total_records: 42 });

/** Creates a store whose API responds through the given function. */
const createCatalogue = (answer: (url: string) => unknown = () => ({ data: [], meta: meta(1) })) => {
  const requests: string[] = [];
  const api = new ApiClient(async (url, { method }) => {
    // `decodeURI` makes the expected paths readable but leaves an escaped `&` as `%26`, so a test
    // can still tell a separator from a value.
    const path = decodeURI(url.replace(/^.*\/api\//, ''));
    requests.push(method === 'GET' ? path : `${method} ${path}`);
    // `answer` may return a promise, which holds the response back until it settles. If it throws
    // or rejects, the request fails as on a lost connection.
    return new Response(JSON.stringify(await answer(path)));
  });
  const store = createStore(
    combineReducers({
      ...categoriesReducers,
      ...filtersReducers,
      ...itemsReducers,
      infoMessage,
      currentLocale: (state = 'fr') => state,
      currentUser,
      ...referencePointReducers,
    }),
    applyMiddleware(withExtraArgument(api), promiseMiddleware),
  );
  const dispatch = store.dispatch as Dispatch;
  dispatch(setReferencePoint(here));
  return { api, requests, dispatch, getState: store.getState };
};

/**
 * The last digits of the latitude must not reach a request: the expected URLs have 45.764.
 */
const here = { latitude: 45.76400049, longitude: 4.8357 };
const AROUND = 'v2/core/data/items?referencePointLat=45.764&referencePointLng=4.8357';
const BANDS = 'group_distances=0:3000,3000:6000,6000:9000';

test('requests one next page of a category at a time, and recovers from any failure', async () => {
  // While `failure` is unset, each response names the requested page as its current one, and the
  // next page follows from that: after page 1 comes page 2.
  let failure: (() => unknown) | undefined;
  const { dispatch, requests, getState } = createCatalogue(
    (url) => failure?.() ?? { data: [serverItem(1)], meta: meta(Number(/&page=(\d)/.exec(url)?.[1])) },
  );
  const [, ignored] = await Promise.all([
    dispatch(fetchCategoryItems(12)),
    dispatch(fetchCategoryItems(12)),
    dispatch(fetchCategoryItems(13)),
  ]);
  expect(ignored).toBeUndefined();
  // The pages of a list fit together although the person has walked on.
  dispatch(setReferencePoint({ ...here, latitude: 45.765 }));
  // The string must find the same list as the number 12: its stored pagination makes this a
  // request for page 2 around the first page's point.
  await dispatch(fetchCategoryItems('12'));
  expect(requests).toEqual([
    `${AROUND}&page=1&per_page=10&category_id=12&${BANDS}`,
    `${AROUND}&page=1&per_page=10&category_id=13&${BANDS}`,
    `${AROUND}&page=2&per_page=10&category_id=12&${BANDS}`,
  ]);
  const requestState = () => getState().fetchCategoryItemsRequest.get(12);
  expect(requestState()?.meta).toMatchObject({ reset: false, subcategoriesIDs: [] });

  // One failure comes from the connection, the other from the content of the response. Had the
  // first left the category `sending`, the second round would resolve to undefined instead of an
  // error.
  for (const fail of [() => Promise.reject(new Error('No network')), () => ({ data: 'malformed' })]) {
    failure = fail;
    expect((await dispatch(fetchCategoryItems(12)))?.error).toBe(true);
  }
  failure = undefined;
  await dispatch(fetchCategoryItems(12, 1));
  expect(requestState()).toMatchObject({ success: true, meta: { reset: true } });
});

test('keeps a page out of a list that was refreshed while the page was in flight', async () => {
  let answer: unknown = { data: [serverItem(1)], meta: meta(1) };
  const { dispatch, getState } = createCatalogue(() => answer);
  await dispatch(fetchCategoriesItems(true, [12]));

  let respond = (_response: unknown) => {};
  answer = new Promise((resolve) => (respond = resolve));
  const secondPage = dispatch(fetchCategoryItems(12));
  // The client calls `answer` asynchronously. Without this pause, the request for page 2 could
  // read the answer set below instead of the pending promise.
  await new Promise(setImmediate);
  answer = { data: [serverItem(7)], meta: meta(1) };
  // This stores a new list for category 12. When page 2 arrives, `isOutdated` finds another list
  // than the one it was to continue, so 2 isn't appended to [7].
  await dispatch(fetchCategoriesItems(true, [12]));
  respond({ data: [serverItem(2)], meta: meta(2) });
  await secondPage;

  const { listShownItemIDs, itemsByCategoryPagination } = getState().itemsStore;
  expect(listShownItemIDs.get(12)?.toArray()).toEqual([7]);
  expect(itemsByCategoryPagination.get(12)?.current_page).toBe(1);
});

test('reads the pagination from either response format', async () => {
  const { dispatch, requests, getState } = createCatalogue((url) =>
    url.includes('category_id=3')
      ? { data: [], meta: [], current_page: 1, per_page: 10, total: 4 }
      : { data: [], meta: meta(1), total: 4 },
  );
  await dispatch(fetchCategoriesItems(true, [3, 4]));
  expect(requests).toHaveLength(2);
  // Category 3 has its numbers beside `data`: `total` becomes `total_records`, and the absent
  // number of pages becomes 0. Category 4 has both, and its `meta` wins, with 42 records rather
  // than 4.
  expect(getState().itemsStore.itemsByCategoryPagination.toObject()).toMatchObject({
    3: { current_page: 1, per_page: 10, total_pages: 0, total_records: 4 },
    4: meta(1),
  });
});

test('sends the selected filters, with whole calendar days', async () => {
  const { dispatch, requests } = createCatalogue();
  const filter = (id: number, type: FilterRecord['type']) => ({ id, type, translations: Map() });
  const filters = [
    filter(1, 'CALENDAR_DATE_RANGE_SELECTION'),
    filter(2, 'CALENDAR_SINGLE_DATE_SELECTION'),
    filter(3, 'CALENDAR_MULTI_DATES_SELECTION'),
  ] as FilterRecord[];
  dispatch(setCategories({ categories: [], tags: [], attribute_values: [], section_templates: [], filters }));
  // Only the second argument reaches the request: 4 and 5 share one list of tags, although they
  // were selected under 7 and 8.
  dispatch(selectFilterTag(7, 4));
  dispatch(selectFilterTag(8, 5));
  dispatch(selectFilterAttribute(9, 6));
  dispatch(toggleBooleanFilterAttribute(10));
  // The lower limit of 0 has to be sent too, not dropped as a falsy value.
  dispatch(changeFilterNumberRange(11, 0, 20));
  // The range goes from midnight to midnight, across the end of daylight saving time and of the month.
  const days = datesBetween(new Date(2026, 9, 24), new Date(2026, 10, 1)).map((day) => day.toISOString());
  dispatch(setFilterDates(1, days));
  // This is a minute before midnight, local time. West of UTC the ISO string already says 1 March,
  // yet the request must name 28 February.
  dispatch(setFilterDates(2, [new Date(2026, 1, 28, 23, 59).toISOString()]));
  dispatch(setFilterDates(3, days.slice(1, 3)));
  dispatch(setFilterDates(404, days));

  await dispatch(fetchItems(12));
  expect(requests[0]?.split('&').slice(4)).toEqual([
    'category_id=12',
    'tags[0]=4',
    'tags[1]=5',
    'event_dates[0]=2026-10-25',
    'event_dates[1]=2026-10-26',
    'select_items[0]=6',
    'boolean_attributes[0]=10',
    'number_range_attributes[0][id]=11',
    'number_range_attributes[0][min]=0',
    'number_range_attributes[0][max]=20',
    'event_date=2026-02-28',
    'event_date_from=2026-10-24',
    'event_date_to=2026-11-01',
    'distance=3000',
  ]);
});

test('reports a network error for the map only on a transport failure', async () => {
  let answer = (): unknown => ({ error: 'no list' });
  const { dispatch, getState } = createCatalogue(() => answer());
  expect((await dispatch(fetchItems())).error).toBe(true);
  expect(getState().infoMessage).toBeNull();
  answer = () => Promise.reject(new Error('fetch failed'));
  // `searchItems` doesn't catch its failures to show a banner, so the same lost connection stays
  // silent here.
  expect((await dispatch(searchItems('pub'))).error).toBe(true);
  expect(getState().infoMessage).toBeNull();
  expect((await dispatch(fetchItems())).error).toBe(true);
  expect(getState().infoMessage).not.toBeNull();
});

test('fetches an item by its slug, and stores it before resolving', async () => {
  let data: unknown = [serverItem(8), serverItem(9)];
  const { dispatch, requests, getState } = createCatalogue(() => ({ data }));
  const wanted = { isAnEvent: true, slug: 'fête & co' };
  expect((await dispatch(fetchItem(wanted))).error).toBeUndefined();
  expect(requests).toEqual(['core/data/events?search=slug:fête %26 co']);
  expect(getState().itemsStore.items.keySeq().toArray()).toEqual([8]);

  data = [];
  const onGone = jest.fn(() => expect(getState().itemsStore.items.has(8)).toBe(true));
  // `fetchItem` looks for the stored copy by type and slug. The 8 fetched above came with the slug
  // `item-8`, so this puts a record in its place that the lookup can match.
  dispatch(setItem(eventRecord({ id: 8, slug: 'fête & co' })));
  expect((await dispatch(fetchItem(wanted, onGone))).error).toBe(true);
  expect(onGone).toHaveBeenCalledTimes(1);
  expect(getState().itemsStore.items.has(8)).toBe(false);
  // A malformed item resolves without an error but also without a payload, and the reducer then
  // leaves the state unchanged.
  data = { id: 10, categories: 'malformed' };
  expect((await dispatch(fetchItem({ isAnEvent: false, id: 10 }))).error).toBeUndefined();
  expect(getState().itemsStore.items.has(10)).toBe(false);
});

test('keeps a rating that is given while the item loads, and takes the rest of its new version', async () => {
  let respond = (_response: object) => {};
  const { dispatch, getState } = createCatalogue((url) =>
    url.endsWith('/rate') ? {} : new Promise((resolve) => (respond = resolve)),
  );
  dispatch(setItem(placeRecord({ id: 8, followers_count: 3 })));
  const loading = dispatch(fetchItem({ isAnEvent: false, id: 8 }));
  await dispatch(rateItem({ id: 8, isAnEvent: false }, 5));
  // This response doesn't know the rating yet. The counts changed after its request began, so
  // `withKnownCounts` keeps the stored rating, user rating and followers, 3 rather than 4, while
  // the slug comes from the server.
  respond({
    data: { ...serverItem(8), slug: 'renamed', rating: { average: 0, count: 0 }, followers_count: 4 },
  });
  await loading;
  expect(getState().itemsStore.items.get(8)).toMatchObject({ slug: 'renamed', user_rating: { rating: 5 } });
});

test('a rating that arrived although its response was lost shows, without the message of the failure', async () => {
  const { dispatch, getState } = createCatalogue((url) => {
    if (url.endsWith('/rate')) throw new Error('lost');
    return { data: { ...serverItem(8), user_rating: { rating: 4 } } };
  });
  const { payload } = await dispatch(rateItem({ id: 8, isAnEvent: false }, 4));
  dispatch(showFailure(payload, 'rate_failed'));
  // `rateItem` starts its check without awaiting it, so the check needs this pause to fetch the
  // item and find the 4 there.
  await waitDelay(0);
  expect(getState().itemsStore.items.get(8)?.user_rating).toEqual({ rating: 4 });
  expect(getState().infoMessage).toBeNull();
});

test('lists the newest favourite first, and tracks only those that the server accepts', async () => {
  const logEvent = jest.spyOn(usageAnalytics, 'logEvent');
  // The null is skipped, and the others get the positions 0, 1 and 2 in the server's order. Sorted
  // by falling position, that is 5, 9, 3.
  let answer: unknown = { data: [{ id: 3 }, null, { id: 9 }, { id: 5 }] };
  const { api, requests } = createCatalogue(() => answer);
  const favorites = FavoritesApi.forPlacesApiAndCache(api);
  const idsOf = (list?: { id: number }[]) => list?.map(({ id }) => id);
  expect(idsOf(await favorites.get())).toEqual([5, 9, 3]);

  const item = { id: 7, paramsForAnalytics: { item_id: 7 } } as never;
  expect(await favorites.markAsFavorite(item)).toBe(7);
  expect(await favorites.unmarkAsFavorite({ id: 3 })).toBe(3);
  expect(requests.slice(1)).toEqual([
    'PATCH core/data/places/account/favorites/add/7',
    'PATCH core/data/places/account/favorites/remove/3',
  ]);
  // The added 7 has the current time as its position, far above the 2 of id 5 and the 1 of id 9,
  // so it comes first without another fetch.
  const cached = (await caches.favoritePlaces.getAll())?.data ?? [];
  expect(idsOf(newestFirst(cached))).toEqual([7, 5, 9]);

  // `markAsFavorite` awaits the request before it tracks anything, so this rejection adds no
  // second event to that of the first call.
  answer = Promise.reject(new Error('refused'));
  await expect(favorites.markAsFavorite(item)).rejects.toThrow();
  expect(logEvent.mock.calls.map(([name]) => name)).toEqual(['ADD_TO_FAVORITES']);
});

test('rolls back a rejected removal of a favourite and says why, except after a logout and for a deleted item', async () => {
  const { dispatch, getState } = createCatalogue(() => Promise.reject(new Error('refused')));
  // `signOut` runs once the removal has been dispatched but before its response is handled, so the
  // user changes while the request is in flight.
  const removeAsUser = (signOut?: () => void) => {
    dispatch(setCurrentUser({ id: '1' } as CurrentUserRecord));
    dispatch(setFavoriteItems([7]));
    const removal = dispatch(unmarkItemAsFavorite({ id: 7, isAnEvent: false }));
    signOut?.();
    return removal;
  };
  expect(await removeAsUser()).toMatchObject({ error: true });
  expect(getState().favoriteItems.ids.toArray()).toEqual([7]);
  expect(getState().infoMessage?.message).toMatch(/Internet/);
  dispatch(cleanCurrentMessage());
  // The result now belongs to a user who has left: it must neither put 7 back nor show a banner.
  await removeAsUser(() => dispatch({ type: 'SET_CURRENT_USER', payload: null }));
  expect(getState().favoriteItems.ids.toArray()).toEqual([]);
  expect(getState().infoMessage).toBeNull();

  // Each change creates its own `FavoritesApi`, so the mock sits on the prototype.
  // `unmarkItemAsFavorite` turns this particular rejection into a success, and the removal stands.
  jest.spyOn(FavoritesApi.prototype, 'unmarkAsFavorite').mockRejectedValueOnce(notFoundError(''));
  await removeAsUser();
  expect(getState().favoriteItems.ids.toArray()).toEqual([]);
  expect(getState().infoMessage).toBeNull();
});

test('a large store is reduced to the favourites, what is shown and what belongs to it', () => {
  const { dispatch, getState } = createCatalogue();
  const venues: Record<number, number> = { 50: 10, 60: 61, 30: 31, 32: 31 };
  const records = Array.from({ length: 1001 }, (_, id): ItemRecord => {
    const place_id = venues[id];
    return place_id ? eventRecord({ id, place_id }) : placeRecord({ id });
  });
  const receive = (type: string, items: typeof records) =>
    dispatch(responseOf(type, { items }, { categoryID: 12, subcategoriesIDs: [] }));
  receive('FETCH_ITEMS', records.slice(10, 12));
  receive('FETCH_CATEGORY_ITEMS', records.slice(20, 22));
  // Search results are stored but belong to neither the map nor a list, so they protect nothing.
  // Ids 1 to 1000 include the four above, which makes exactly 1000 records, still within the
  // limit.
  receive('FETCH_SEARCH_ITEMS', records.slice(1));
  dispatch(setFavoriteItems([30]));
  dispatch(forgetOldItems([40]));
  expect(getState().itemsStore.items.size).toBe(1000);

  receive('FETCH_SEARCH_ITEMS', records);
  dispatch(forgetOldItems([40]));
  // Shown are 10, 11, 20, 21, the favourite 30 and the given 40. Event 30 counts as its place 31,
  // which keeps 31 and its other event 32, and place 10 keeps its event 50. Neither 60 nor its
  // place 61 is shown, so both go.
  expect([...getState().itemsStore.items.keys()].sort()).toEqual([10, 11, 20, 21, 30, 31, 32, 40, 50]);
});
