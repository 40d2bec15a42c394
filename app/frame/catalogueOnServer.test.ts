/*
 * Runs the app's store against a local server that the tests start themselves, with the date
 * frozen and the retry delay removed. `launch` creates one run of the app, and handing it the
 * `device` of an earlier run acts as a restart. API requests go through `send`, which fails while
 * `isOnline` is false and otherwise redirects the URL to the test server; the flag and the server
 * are shared by all launches. The first test follows a user from sign-in through an offline phase
 * and a restart to logout, and the second compares the app's filtering with the server's.
 */
import { logout } from '@/accounts/session/sessionActions';
import { fetchCategories } from '@/catalogue/categories/categoriesActions';
import { getCategories, getCategoryBySlug } from '@/catalogue/categories/categoriesSelectors';
import type { FilterRecord } from '@/catalogue/filters/filterRecord';
import {
  changeFilterNumberRange,
  resetFilters,
  selectFilterAttribute,
  selectFilterTag,
  setFilterDates,
  toggleBooleanFilterAttribute,
} from '@/catalogue/filters/filtersActions';
import {
  calendarFilterTypes,
  FILTER_TYPE_BOOLEAN,
  FILTER_TYPE_CALENDAR_SINGLE_DATE_SELECTION,
  FILTER_TYPE_NUMBER_RANGE,
  FILTER_TYPE_SELECT,
} from '@/catalogue/filters/filterTypes';
import {
  fetchCategoryItems,
  fetchFavoriteItems,
  fetchItem,
  fetchItems,
  markItemAsFavorite,
  rateItem,
} from '@/catalogue/itemsStore/itemsActions';
import {
  getItem,
  getItemsForList,
  getItemsForMap,
  hasMoreItemsForCategory,
} from '@/catalogue/itemsStore/itemsSelectors';
import { getItemsForSelectedCategoryAndFilters } from '@/catalogue/lists/itemsFilterSelectors';
import { datesBetween } from '@/core/dates/dateRanges';
import { loginURL, userInformationURL } from '@/core/http/apiURLs';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { OfflineActionsDispatcher } from '@/core/offline/OfflineActionsDispatcher';
import { settings } from '@/core/settings';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { changeLocale } from '@/localisation/localeActions';

import { type RunningServer, startServer } from '../../server';
import { DEMO_PASSWORD, demoAccounts } from '../../server/demo/accounts';
import { createAppStore } from './createAppStore';

// The API client retries with exponential backoff.
jest.mock('@/core/time/waitDelay', () => ({ waitDelay: async () => undefined }));

/** Expo replaces the global with one that needs a phone, so this uses Node's own. */
const nodeFetch: typeof fetch = Reflect.get(globalThis, 'originalfetch');

/**
 * `Date` is not in this list, which is what lets the frozen day take effect.
 */
const REAL_TIMERS = [
  'hrtime',
  'nextTick',
  'performance',
  'queueMicrotask',
  'setImmediate',
  'clearImmediate',
  'setInterval',
  'clearInterval',
  'setTimeout',
  'clearTimeout',
] as const;

/** This day is a Wednesday. */
const NOON = new Date(2030, 4, 15, 12);

let server: RunningServer;
let isOnline = true;

/** Does what the app does when the network status changes. */
const setOnline = (nowOnline: boolean, { queue }: { queue: OfflineActionsDispatcher }) => {
  // The flag changes before the queue starts, so an action that the queue sends at once already
  // gets through.
  isOnline = nowOnline;
  if (isOnline) queue.start();
  else queue.stop();
};

beforeAll(async () => {
  // Only the date is frozen; timers keep running, or no response would arrive.
  jest.useFakeTimers({ now: NOON, doNotFake: [...REAL_TIMERS] });
  jest.spyOn(console, 'log').mockImplementation();
  server = await startServer({ port: 0, fresh: true });
});
afterAll(() => server.close());

const send = async (url: string, options: RequestInit) => {
  // Rejects, as `fetch` does without a network, instead of returning a response with an error
  // status.
  if (!isOnline) throw new Error('fetch failed');
  return nodeFetch(url.replace(settings.BASE_URL, `${server.url}/api/`), options);
};

const launch = async (device = createMemoryStores()) => {
  const api = new AuthenticatedApiClient(undefined, send);
  const app = createAppStore({ api, device, onBackground: () => undefined });
  await app.persistor.restoreAll();
  const { getState, dispatch } = app.store;
  // The queue gets a function and not an ID, so it also sees a user who signs in after the launch.
  // Null means that nobody is signed in.
  const queue = OfflineActionsDispatcher.initShareInstance(
    api,
    api,
    () => getState().currentUser?.id ?? null,
  );
  const close = () => app.persistor.flush();
  return { api, device, queue, getState, dispatch, close };
};

type App = Awaited<ReturnType<typeof launch>>;

const signIn = async ({ api, dispatch }: App) => {
  const { json } = await api.post(loginURL, { email: demoAccounts.newcomer, password: DEMO_PASSWORD });
  // The token must be set before the next request, which asks for the data of the signed-in user.
  api.authenticationToken = json.data;
  const user = (await api.get(userInformationURL)).json.data;
  dispatch({ type: 'SET_CURRENT_USER', payload: { ...user, authentication: json.data } });
};

const categoryWithSlug = ({ getState }: App, categorySlug: string) => {
  const category = getCategoryBySlug({ categories: getCategories(getState()) }, { categorySlug });
  if (!category) throw new Error(`There is no category "${categorySlug}"`);
  return category;
};

const itemIn = ({ getState }: App, itemID: number) => {
  const item = getItem(getState(), { itemID });
  if (!item) throw new Error(`There is no item ${itemID}`);
  return item;
};

const namesIn = ({ getState }: App, categoryID: number) =>
  getItemsForList(getState())
    .get(categoryID)
    ?.map(({ name }) => name);

test('a guide that was read, rated and marked, with and without network, is there again after a restart', async () => {
  const first = await launch();
  setOnline(true, first);
  first.dispatch(changeLocale('fr'));
  await signIn(first);
  await first.dispatch(fetchCategories());

  // This pages through one list to its end.
  const bistros = categoryWithSlug(first, 'bistros');
  const hasMore = () =>
    hasMoreItemsForCategory(first.getState().itemsStore, { categoryID: String(bistros.id) });
  for (let page = 0; hasMore(); page++) {
    // Pages 0 to 19 are allowed. A list that never reported its end would fail here instead of
    // looping until the test times out.
    expect(page).toBeLessThan(20);
    // The same list is asked for twice at once. The first call must carry no error and the second
    // must resolve to undefined; the count after the loop would reveal a page that was listed
    // twice or skipped.
    const [result, second] = await Promise.all([
      first.dispatch(fetchCategoryItems(bistros.id)),
      first.dispatch(fetchCategoryItems(bistros.id)),
    ]);
    expect([result?.error, second]).toEqual([undefined, undefined]);
  }
  const { total_records } = first.getState().itemsStore.itemsByCategoryPagination.get(bistros.id) ?? {};
  const names = namesIn(first, bistros.id);
  expect(names?.length).toBeGreaterThan(10);
  expect(names).toHaveLength(total_records ?? NaN);

  // The average that the app computes after a rating must equal the server's.
  const [rated = NaN, unrated = NaN] = first.getState().itemsStore.listShownItemIDs.get(bistros.id) ?? [];
  // The two passes cover a first rating and a changed one, since 5 replaces the 2 of the same
  // user.
  for (const rating of [2, 5]) {
    await first.dispatch(rateItem(itemIn(first, rated), rating));
    // The app's own result is read before `fetchItem` replaces it with the server's. The averages
    // may differ by less than 0.05, which is what a precision of 1 means.
    const { averageRating, rateCount, userRate } = itemIn(first, rated);
    await first.dispatch(fetchItem({ isAnEvent: false, id: rated }));
    expect(itemIn(first, rated)).toMatchObject({ rateCount, userRate });
    expect(itemIn(first, rated).averageRating).toBeCloseTo(averageRating, 1);
  }

  setOnline(false, first);
  const before = itemIn(first, unrated);
  expect(await first.dispatch(rateItem(before, 4))).toMatchObject({ error: true });
  // `toBe` compares identity: a rating that fails must leave the very same object in the store.
  expect(itemIn(first, unrated)).toBe(before);
  // Unlike a rating, a favourite succeeds without a network. It reaches the server later, which
  // the check after the restart confirms.
  expect(await first.dispatch(markItemAsFavorite(before))).toEqual({ payload: unrated });
  expect(await first.dispatch(fetchItems())).toMatchObject({ error: true });
  expect(first.getState().infoMessage).not.toBeNull();
  await first.close();

  const second = await launch(first.device);
  expect(second.getState().itemsStore).toEqual(first.getState().itemsStore);
  // `isOnline` is still false here, so this request fails, and the restored rating must survive
  // that.
  await second.dispatch(fetchCategories());
  expect(itemIn(second, rated).userRate).toBe(5);

  // Starting the queue of the second run sends the favourite that was marked during the first.
  setOnline(true, second);
  await second.dispatch(fetchFavoriteItems());
  expect(second.getState().favoriteItems.ids.toArray()).toEqual([unrated]);
  await second.dispatch(fetchCategories());
  expect(namesIn(second, bistros.id)).toEqual(names);

  await second.dispatch(logout());
  await second.close();
  const third = await launch(second.device);
  // The third launch sees only what the logout left on the device, so it proves that the content
  // is gone from storage as well as from memory.
  for (const { getState } of [second, third]) {
    const { itemsStore, favoriteItems } = getState();
    // The five zeros are the four collections of `itemsStore` and the favourite IDs. A collection
    // added to the store makes this fail until it is counted here too.
    expect(Object.values({ ...itemsStore, favorites: favoriteItems.ids }).map(({ size }) => size)).toEqual([
      0, 0, 0, 0, 0,
    ]);
  }
});

/** Selects a value in a filter of any kind. */
const choose = ({ dispatch }: App, { id, type, tags = [], items = [], range }: FilterRecord) => {
  if (calendarFilterTypes.includes(type)) {
    // Months count from 0, so the range runs from 15 to 21 May. A filter for a single date gets
    // only the first entry.
    const week = datesBetween(NOON, new Date(2030, 4, 21, 12)).map((day) => day.toISOString());
    const isForOneDay = type === FILTER_TYPE_CALENDAR_SINGLE_DATE_SELECTION;
    return dispatch(setFilterDates(id, isForOneDay ? week.slice(0, 1) : week));
  }
  switch (type) {
    case FILTER_TYPE_SELECT:
      return dispatch(selectFilterAttribute(id, items[0] ?? NaN));
    case FILTER_TYPE_BOOLEAN:
      return dispatch(toggleBooleanFilterAttribute(id));
    case FILTER_TYPE_NUMBER_RANGE:
      // The range ends at half the maximum: a filter that goes up to 100 gets 0 to 50.
      return dispatch(changeFilterNumberRange(id, 0, (range?.max_value ?? NaN) / 2));
    default:
      return dispatch(selectFilterTag(id, tags[0] ?? NaN));
  }
};

test('the app shows what the server finds for a filter, whatever its kind', async () => {
  const app = await launch();
  app.dispatch(changeLocale('fr'));
  await app.dispatch(fetchCategories());
  const filters = app.getState().filters.toList();
  // If the server stopped offering one kind of filter, the loop would skip it silently, so the
  // number of kinds is checked first.
  expect(filters.map(({ type }) => type).toSet().size).toBe(8);
  for (const filter of filters) {
    app.dispatch(resetFilters());
    choose(app, filter);
    await app.dispatch(fetchItems());
    const items = getItemsForMap(app.getState());
    // The ID stands in both arrays so that a failure names the filter that found nothing. An empty
    // result would also make the next comparison meaningless.
    expect([filter.id, items.length]).not.toEqual([filter.id, 0]);
    // The app's own filter must keep every item that the server returned, in the same order.
    expect(getItemsForSelectedCategoryAndFilters({ ...app.getState(), items })).toEqual(items);
  }
  await app.close();
});
