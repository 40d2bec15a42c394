/*
 * Runs the item screen with real reducers and actions against a mocked `get`, and checks what the
 * user sees in the end. The cases cover how an item is reached (by link, from the store or as a
 * given model) and how its request ends (answered, empty, unreadable or without a response). Most
 * tests build a `get` mock around the same answer, pass it to the shared setup and then query the
 * screen. Stored and given copies differ from that answer, so a test can tell which version is
 * displayed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { Reducer } from 'redux';

import { accountSettings } from '@/accounts/privacy/accountSettingsReducer';
import { categoriesReducers } from '@/catalogue/categories/categoriesReducers';
import { placeRecord } from '@/catalogue/items/itemFixtures';
import type { PlaceRecord } from '@/catalogue/items/itemRecord';
import { Place } from '@/catalogue/items/Place';
import * as itemsActions from '@/catalogue/itemsStore/itemsActions';
import { itemsReducers } from '@/catalogue/itemsStore/itemsReducers';
import { referencePointReducers } from '@/catalogue/referencePoint/referencePointReducer';
import { transportFailure } from '@/core/http/transportFailure';
import { currentUserReducers } from '@/core/user/currentUserReducers';
import { geolocation } from '@/platform/geolocation';
import { usageAnalytics } from '@/platform/usageAnalytics';
import { pronostics } from '@/pronostics/state';
import * as infoMessageActions from '@/screen/banners/infoMessageActions';
import type { RouteParams } from '@/screen/routes';
import { renderScreen, settle } from '@/screen/screenFixtures';

import { signedInUser } from '../../itemDetailFixtures';
import { itemDetail } from '../../state';
import { ItemFullInformation } from './ItemFullInformation';

// A fixed clock keeps anything that depends on the current date the same on each run.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-04T10:00:00+02:00') }));

/**
 * The caller's reducers are spread last so that they can replace a default one, such as the items
 * store or the current user.
 */
const setUp = (
  params: RouteParams['itemFullInformation'],
  get: jest.Mock = jest.fn(),
  reducers?: Record<string, Reducer>,
) =>
  renderScreen(ItemFullInformation, {
    name: 'itemFullInformation',
    params,
    reducers: {
      ...currentUserReducers,
      ...categoriesReducers,
      ...itemsReducers,
      ...itemDetail.reducers,
      ...pronostics.reducers,
      accountSettings,
      ...referencePointReducers,
      ...reducers,
    },
    actionCreators: { ...itemsActions, ...infoMessageActions, ...itemDetail.actions, ...pronostics.actions },
    api: { get },
  });

/**
 * An ID of -1 means that only the slug is known. `useLatestItem` then drops the ID and fetches by
 * slug.
 */
const bySlug = { itemID: -1, itemType: 'places', itemSlug: 'le-zinc' };

/**
 * The name starts in lower case, so finding the heading "Le Zinc" also proves that it gets
 * capitalised. A search by slug gets this record in a list, a request by ID gets it alone.
 */
const answer = {
  id: 12,
  slug: 'le-zinc',
  item_type: 'places',
  status: 'published',
  translations: [{ locale: 'fr', name: 'le Zinc', description: 'Un comptoir.' }],
  address: { lat: 45.76, lng: 4.83 },
  rating: { average: 4, count: 2 },
};

/**
 * Makes an items reducer that starts with these places. The default parameter applies on the first
 * call, when Redux passes no state; after that the real reducer handles each action, so a fetched
 * item can replace a stored one.
 */
const storedPlaces = (...places: PlaceRecord[]): Reducer => {
  const initial = itemsReducers.itemsStore(undefined, { type: '' });
  const items = initial.items.merge(places.map((place) => [place.id, place]));
  return (state = { ...initial, items }, action) => itemsReducers.itemsStore(state, action);
};

/**
 * It has the ID and slug of `answer`, so it counts as an older copy of the same place.
 */
const formerPlace = placeRecord({ id: 12, slug: 'le-zinc', status: 'published' });

test.each([
  ['was not stored', []],
  ['was stored before its owner changed it', [formerPlace]],
])('loads the item of a link that %s, and shows it', async (_, places) => {
  const get = jest.fn(async () => ({ json: { data: [answer] } }));
  await setUp(bySlug, get, { itemsStore: storedPlaces(...places) });
  // The URLs are sorted because the requests may start in any order. The whole list is compared,
  // so an extra request fails the test as well. The followers request contains ID 12, which the
  // link didn't have.
  expect(get.mock.calls.flat().sort()).toEqual([
    expect.stringMatching(/core\/data\/places\/12\/followers\?&page=1&per_page=15$/),
    expect.stringMatching(/core\/data\/places\?search=slug:le-zinc$/),
    expect.stringMatching(/tournament/),
    expect.stringMatching(/tournament/),
  ]);
  expect(screen.getByRole('heading', { name: 'Le Zinc' })).toBeOnTheScreen();
  expect(screen.getByText('Un comptoir.')).toBeOnTheScreen();
});

/**
 * The description differs from the one in `answer`, which shows whether the given model has been
 * replaced. `fromJSON` may return null, while the route parameter accepts only undefined.
 */
const given = (status: 'published' | 'draft') =>
  Place.fromJSON(
    placeRecord({
      id: 12,
      status,
      translations: { fr: { name: 'Le Zinc', description: 'As it was given.' } },
    }),
    [],
    'en',
  ) ?? undefined;

test.each([
  ['given', { item: given('published'), fromNotification: true }, []],
  ['stored', {}, [formerPlace]],
])(
  'shows a %s item as its owner has changed it since, and logs its opening once',
  async (_, params, places) => {
    // The spy may still hold the calls of the previous case, so it is cleared before the openings
    // are counted.
    const logEvent = jest.spyOn(usageAnalytics, 'logEvent').mockClear().mockResolvedValue();
    // The item is requested by ID here, so the answer is a single record and not a list.
    const get = jest.fn(async () => ({ json: { data: answer } }));
    const itemsStore = storedPlaces(...places);
    await setUp({ itemID: 12, ...params }, get, { itemsStore });
    expect(screen.getByText('Un comptoir.')).toBeOnTheScreen();
    // Comparing the full list of names checks the order, the notification before the view, and
    // also that the refresh doesn't log a second opening.
    const openings = 'fromNotification' in params ? ['NOTIFICATION_CLICK', 'ITEM_VIEW'] : ['ITEM_VIEW'];
    expect(logEvent.mock.calls.map(([name]) => name)).toEqual(openings);
  },
);

test("fetches a place's events when their tab is opened, and retries those that got no response", async () => {
  const event = (id: number, name: string) => ({
    json: { data: { ...answer, id, slug: name, translations: [{ locale: 'fr', name }] } },
  });
  // The mock reads this flag on each call, so setting it later changes the outcome of the retry.
  let isOnline = false;
  // The mock answers by URL: event 6 succeeds, event 5 fails until the flag is set, and any other
  // request gets a list with the place, which names both events.
  const get = jest.fn(async (url: string) => {
    if (url.endsWith('events/6')) return event(6, 'Bal');
    if (!url.endsWith('events/5')) return { json: { data: [{ ...answer, events: [{ id: 5 }, { id: 6 }] }] } };
    return isOnline ? event(5, 'Concert') : Promise.reject(transportFailure(new Error()));
  });
  await setUp({ ...bySlug, activeTab: 'events' }, get);
  // One failed event must not hide the other.
  expect(screen.getByText('Bal')).toBeOnTheScreen();
  isOnline = true;
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await settle();
  expect(screen.getByText('Concert')).toBeOnTheScreen();
});

// In the last case the setting is already true but hasn't been fetched, so its value must not
// count yet.
test.each([
  ['says yes', { enable_check_in_alert: true, isFetched: true }, 1],
  ['says no', { enable_check_in_alert: false, isFetched: true }, 0],
  ['is not known yet', { enable_check_in_alert: true }, 0],
])('offers a check-in on the spot when its setting %s', async (_, settings, offers) => {
  jest.spyOn(geolocation, 'requestPermission').mockResolvedValue(true);
  jest.spyOn(geolocation, 'checkServicesEnabled').mockResolvedValue(true);
  // The position equals the address in `answer`, so the user is at the place itself.
  const coords = { latitude: 45.76, longitude: 4.83, accuracy: 5 };
  jest.spyOn(geolocation, 'getCurrentPosition').mockResolvedValue({ coords, isApproximate: false });
  const get = jest.fn(async () => ({ json: { data: [answer] } }));
  // These reducers return constants, which fixes the signed-in user and the settings for the whole
  // test.
  await setUp(bySlug, get, {
    currentUser: () => signedInUser,
    accountSettings: () => settings,
  });
  expect(screen.queryAllByRole('button', { name: 'Allow' })).toHaveLength(offers);
});

// The route asks for the reviews tab, which a draft doesn't have, so the about tab is selected
// instead. No request is made because `useLatestItem` gives a draft no key to read.
test('previews a draft with the about tab alone, and requests nothing', async () => {
  const get = jest.fn();
  await setUp({ itemID: 12, item: given('draft'), activeTab: 'reviews' }, get);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('About');
  expect(screen.queryByRole('button', { name: 'Check In' })).toBeNull();
  expect(get).not.toHaveBeenCalled();
});

// A null rating makes the record unreadable. That request still counts as a success, so the item
// is found to be gone only because the store doesn't have it afterwards.
test.each<[string, object[], PlaceRecord[]]>([
  ['is gone', [], []],
  ['was stored and is gone', [], [formerPlace]],
  ["can't be read", [{ ...answer, rating: null }], []],
])('leaves for where the link would lead without it when the item %s', async (_, data, places) => {
  const missingItemCb = jest.fn();
  const get = jest.fn(async () => ({ json: { data } }));
  const store = await setUp({ ...bySlug, missingItemCb }, get, { itemsStore: storedPlaces(...places) });
  expect(missingItemCb).toHaveBeenCalledTimes(1);
  // The item's screen has been popped, and the callback ran exactly once.
  expect(screen.getByText('The screen below')).toBeOnTheScreen();
  const message = expect.stringMatching(/no longer available/);
  expect(store.getState()).toMatchObject({ infoMessage: { message } });
});

test('offers to load an item again that got no response', async () => {
  let isOnline = false;
  // The rejection stands for a request without a response, which must lead to a retry and not to
  // the item being treated as gone.
  const get = async () =>
    isOnline ? { json: { data: [answer] } } : Promise.reject(transportFailure(new Error()));
  await setUp(bySlug, jest.fn(get));
  // The back button comes from the placeholder, as there is no item yet to bring its own bar.
  expect(screen.getByRole('button', { name: 'Back' })).toBeOnTheScreen();
  isOnline = true;
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await settle();
  expect(screen.getByRole('heading', { name: 'Le Zinc' })).toBeOnTheScreen();
});
