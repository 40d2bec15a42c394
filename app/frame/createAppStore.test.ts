/*
 * Checks the store together with what is wired to it: persistence, the API client's token and
 * language, other browser tabs and the reporting services. `launch` starts an app against a
 * `server` function that answers each request, and a second launch with the same `device` acts as
 * a restart or as another tab. `launchTwoTabs` connects two apps through a replaced tab channel,
 * each with a device of its own. `caches` and `keyValueStore` do not belong to a `device`, so what
 * a test puts there is visible to every launch.
 */
import { logout } from '@/accounts/session/sessionActions';
import { fetchCurrentUser } from '@/accounts/session/userActions';
import { setItemCache } from '@/catalogue/itemsStore/itemsActions';
import { caches } from '@/core/cache/caches';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { errorReportingClient } from '@/core/reporting/errorReportingClient';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { setCurrentUser } from '@/core/user/currentUserActions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { getCurrentUser } from '@/core/user/currentUserSelectors';
import { changeLocale } from '@/localisation/localeActions';
import { keyValueStore } from '@/platform/keyValueStore';
import { otherTabs } from '@/platform/otherTabs';
import { usageAnalytics } from '@/platform/usageAnalytics';
import { NavigationService } from '@/screen/navigation/NavigationService';

import { createAppStore } from './createAppStore';
import { loadCachedDataToState } from './start/loadCachedDataToState';

const REFRESH_URL = 'https://server/refresh';

/**
 * One word identifies a pair: `tokens('new')` holds the access token "new" and the refresh token
 * "refresh new".
 */
const tokens = (name: string) => ({ access_token: name, refresh_token: `refresh ${name}` });
const signIn = setCurrentUser({
  id: '7',
  first_name: 'Ada',
  last_name: 'Martin',
  email: 'ada@example.com',
  authentication: tokens('old'),
} as CurrentUserRecord);

const friend = {
  id: '8',
  first_name: 'Idris',
  last_name: 'Belkacem',
  role: { group: { slug: 'individuals' } },
};

const ratedItem = { id: 1 } as Parameters<typeof setItemCache>[0];

const running: { flush(): Promise<void> }[] = [];

// Otherwise its timers outlive the test.
afterEach(() => Promise.all(running.splice(0).map((persistor) => persistor.flush())));

type Server = (url: string, headers: Record<string, string>) => { status: number; body?: unknown };

const launch = async (server: Server, device = createMemoryStores()) => {
  const send = jest.fn(async (url: string, { headers }: RequestInit) => {
    const { status, body = {} } = server(url, headers as Record<string, string>);
    return new Response(JSON.stringify(body), { status });
  });
  const api = new AuthenticatedApiClient(REFRESH_URL, send);
  const app = createAppStore({ api, device, onBackground: () => undefined });
  // Registered before the restore, so the persistor is flushed even if restoring fails.
  running.push(app.persistor);
  await app.persistor.restoreAll();
  const requestsTo = (part: string) => send.mock.calls.filter(([url]) => url.includes(part));
  return { ...app, api, device, send, requestsTo };
};

const expired = { status: 401, body: { status: 401, code: 4010 } };

test('after a restart the first request goes out for the signed-in user and in their language', async () => {
  const first = await launch(() => ({ status: 200 }));
  // The 5 stands for a birth date in a form that the current record doesn't use. The restored user
  // must then have a null `birthDate` and still be signed in.
  const storedByEarlierVersion: object = { ...signIn.payload, birth_date: 5 };
  first.store.dispatch(setCurrentUser(storedByEarlierVersion as CurrentUserRecord));
  first.store.dispatch(changeLocale('fr'));
  await first.persistor.flush();

  const second = await launch(() => ({ status: 200 }), first.device);
  await second.api.get('https://server/places');
  expect(second.send.mock.calls[0]?.[1].headers).toMatchObject({
    Authorization: 'Bearer old',
    'Accept-Language': 'fr',
  });
  expect(getCurrentUser(second.store.getState())).toMatchObject({ fullName: 'Ada Martin', birthDate: null });
});

test('a refreshed token is the one that is kept', async () => {
  const { api, store, device } = await launch((url, { Authorization }) => {
    if (url === REFRESH_URL) return { status: 200, body: { data: tokens('new') } };
    // The old token gets a 401, which makes the client refresh it, and the repeated request
    // succeeds with the new one.
    return Authorization === 'Bearer new' ? { status: 200 } : expired;
  });
  store.dispatch(signIn);
  await api.get('https://server/places');
  expect(store.getState().currentUser?.authentication).toEqual(tokens('new'));
  const restarted = await launch(() => ({ status: 200 }), device);
  expect(restarted.api.authenticationToken).toEqual(tokens('new'));
  // The profile may lie in the plain entries, but the tokens must stay out of them. They are kept
  // in `device.secrets`, which the next test clears.
  expect([...device.entries.values()].join()).toContain('ada@example.com');
  expect([...device.entries.values()].join()).not.toMatch(/access_token|refresh new/);
});

test("a launch that has lost the token shows none of the former user's content", async () => {
  const first = await launch(() => ({ status: 200 }));
  first.store.dispatch(signIn);
  await first.store.dispatch(setItemCache(ratedItem));
  await first.persistor.flush();
  await caches.favoritePlaces.saveAll([{ id: 1 }]);
  await caches.notifications.saveAll([{ id: 2 }]);
  // Only the token is lost. The profile and the items stay on the device, so the next launch finds
  // content that belongs to nobody.
  first.device.secrets.clear();

  const { store } = await launch(() => ({ status: 200 }), first.device);
  // Restoring alone still brings the item back; it is removed by `loadCachedDataToState`.
  expect(store.getState().itemsStore.items.size).toBe(1);
  await store.dispatch(loadCachedDataToState());
  expect(store.getState()).toMatchObject({
    currentUser: null,
    favoriteItems: { ids: { size: 0 } },
    notifications: { size: 0 },
    itemsStore: { items: { size: 0 } },
  });
  expect(await caches.favoritePlaces.getAll()).toBeUndefined();

  // What the guest browses from now on is kept.
  await store.dispatch(setItemCache(ratedItem));
  // A second run must not clear the store again, since the item now belongs to the guest.
  await store.dispatch(loadCachedDataToState());
  expect(store.getState().itemsStore.items.size).toBe(1);
});

test('a launch without a connection lists the newest favourites first, as the server does', async () => {
  const { store } = await launch(() => ({ status: 200 }));
  store.dispatch(signIn);
  await caches.favoritePlaces.saveAll([{ id: 3 }, { id: 7 }]);
  await caches.favoriteEvents.saveAll([{ id: 5 }]);
  await store.dispatch(loadCachedDataToState());
  // The places 3 and 7 come out reversed, followed by the event 5. Sorting by ID would give 7, 5,
  // 3 instead.
  expect(store.getState().favoriteItems.ids.toArray()).toEqual([7, 3, 5]);
});

test("a guest's browser tab does not overwrite a sign-in in another tab", async () => {
  const guest = await launch(() => ({ status: 200 }));
  const signedIn = await launch(() => ({ status: 200 }), guest.device);
  signedIn.store.dispatch(signIn);
  await signedIn.persistor.flush();
  // This tab was launched before the sign-in, so its own state still has no user. Its flush may
  // write the language that it changed, but not that outdated null.
  guest.store.dispatch(changeLocale('en'));
  await guest.persistor.flush();

  const { store } = await launch(() => ({ status: 200 }), guest.device);
  expect(store.getState()).toMatchObject({ currentUser: { id: '7' }, currentLocale: 'en' });
});

/** Launches two browser tabs with the same session. `deliver` decides when a message reaches the other one. */
const launchTwoTabs = async (server: Server, deliver = (receive: () => void) => receive()) => {
  const listeners: ((message: unknown) => void)[] = [];
  // A message goes to the first listener that isn't the sender, which is enough for two tabs.
  const post = jest.fn((sender: unknown, message: unknown) =>
    deliver(() => listeners.find((other) => other !== sender)?.(message)),
  );
  const join = jest.spyOn(otherTabs, 'join').mockImplementation((_channel, listener) => {
    listeners.push(listener);
    return (message) => post(listener, message);
  });
  const [left, right] = [await launch(server), await launch(server)];
  // Both apps have joined the channel by now. The functions they received keep working after the
  // mock is removed.
  join.mockRestore();
  left.store.dispatch(signIn);
  right.store.dispatch(signIn);
  return { left, right, post };
};

test('a refreshed token and a logout reach the other browser tab, which sends nothing back', async () => {
  const { left, right, post } = await launchTwoTabs(() => ({ status: 200 }));
  left.store.dispatch({ type: 'SET_CURRENT_USER_TOKEN', payload: tokens('new') });
  expect(right.api.authorization).toBe('Bearer new');

  left.store.dispatch({ type: 'SET_CURRENT_USER', payload: null });
  // The token arrives within the dispatch, but the logout takes effect in the other tab only
  // later, so the test waits for that store's next change.
  await new Promise<void>((resolve) => right.store.subscribe(resolve));
  expect(right.store.getState().currentUser).toBeNull();
  // One message is for the token and one for the logout. The two sign-ins posted none, and the
  // receiving tab echoed none.
  expect(post).toHaveBeenCalledTimes(2);
});

test.each([
  ['before its turn', false, 1],
  ['only during its own refresh', true, 2],
])(
  'two browser tabs whose token expires at once stay signed in when the second gets the new one %s',
  async (_, isMessageLate, expectedRefreshes) => {
    const locks = new Map<string, Promise<unknown>>();
    const exclusively = jest.spyOn(otherTabs, 'exclusively').mockImplementation((name, task) => {
      // Each task waits for the previous one of the same name, so the tabs take turns. Passing
      // `task` as both handlers lets the next one run even after a failure.
      const result = (locks.get(name) ?? Promise.resolve()).then(task, task);
      locks.set(name, result);
      return result;
    });
    let refreshes = 0;
    let receiveLate = () => {};
    const { left, right } = await launchTwoTabs(
      (url, { Authorization }) => {
        if (url !== REFRESH_URL) return Authorization === 'Bearer new' ? { status: 200 } : expired;
        // This server accepts a refresh token only once.
        if (++refreshes === 1) return { status: 200, body: { data: tokens('new') } };
        // The message arrives while the second refresh is being refused, so that tab has to go on
        // with the token it received instead of signing out.
        receiveLate();
        return { status: 401 };
      },
      (receive) => (isMessageLate ? (receiveLate = receive) : receive()),
    );

    const outcomes = await Promise.allSettled(
      [left, right].map(({ api }) => api.get('https://server/places')),
    );
    exclusively.mockRestore();
    expect(outcomes).toMatchObject([{ status: 'fulfilled' }, { status: 'fulfilled' }]);
    for (const { store } of [left, right])
      expect(store.getState().currentUser?.authentication).toEqual(tokens('new'));
    // A prompt message means that the second tab already has the new token when its turn comes, so
    // one refresh is enough. With a late message it sends a second one, which is refused.
    expect(refreshes).toBe(expectedRefreshes);
  },
);

test('a refused refresh signs the user out once, for however many requests', async () => {
  const navigate = jest.spyOn(NavigationService, 'forceNavigate').mockClear();
  await keyValueStore.setItem('currentDevice', '{"deviceID":5}');
  await caches.favoritePlaces.saveAll([{ id: 1 }]);
  // The refresh URL answers with 401 as well, so the refresh itself is refused.
  const { api, store, requestsTo } = await launch(() => expired);
  store.dispatch(signIn);

  const requests = ['places', 'events', 'posts'].map((path) => api.get(`https://server/${path}`));
  const outcomes = await Promise.allSettled(requests);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected']);
  await new Promise((resolve) => {
    // As long as there is a user, `??` stops at its left side. The promise resolves, and the
    // subscription ends, at the first change that leaves `currentUser` null.
    const unsubscribe = store.subscribe(() => store.getState().currentUser ?? resolve(unsubscribe()));
  });

  expect(requestsTo(REFRESH_URL)).toHaveLength(1);
  expect(requestsTo('dissociate')).toHaveLength(1);
  expect(navigate.mock.calls).toEqual([['landing']]);
  expect(api.authorization).toBeUndefined();
  expect(await caches.favoritePlaces.getAll()).toBeUndefined();
});

test('storage that hangs keeps nobody from logging out or signing in', async () => {
  const { store } = await launch(() => ({ status: 200 }));
  store.dispatch(signIn);
  // The launch and the sign-in above still use real timers and working storage; both are replaced
  // only now.
  jest.useFakeTimers();
  const hang = () => new Promise<never>(() => undefined);
  const mocks = (['getItem', 'setItem', 'removeItem'] as const).map((operation) =>
    jest.spyOn(keyValueStore, operation).mockImplementation(hang),
  );
  // `fetchCurrentUser` gets `friend` through the global `fetch` and not through the `send` of
  // `launch`. Every call creates a new `Response`, because a body can be read only once.
  const send = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(JSON.stringify({ data: friend })));
  // Neither action is awaited, as its promise might never settle with storage that hangs. The test
  // moves the clock on by 20 seconds and looks at the state instead.
  void store.dispatch(logout());
  await jest.advanceTimersByTimeAsync(20_000);
  expect(store.getState().currentUser).toBeNull();
  void store.dispatch(fetchCurrentUser(tokens('new')));
  await jest.advanceTimersByTimeAsync(20_000);
  expect(store.getState().currentUser?.id).toBe('8');
  // `keyValueStore` and `fetch` are shared, so later tests would hang or get `friend` if the mocks
  // stayed.
  [...mocks, send].forEach((mock) => mock.mockRestore());
  jest.useRealTimers();
});

test('the services are notified once per change of user', async () => {
  const setUserId = jest.spyOn(usageAnalytics, 'setUserId').mockClear();
  const setUser = jest.spyOn(errorReportingClient, 'setUser');
  const clearUser = jest.spyOn(errorReportingClient, 'clearUser');
  const { store } = await launch(() => ({ status: 200 }));
  store.dispatch({ type: 'SET_CURRENT_USER', payload: null });
  store.dispatch(signIn);
  store.dispatch(changeLocale('en'));
  store.dispatch({ type: 'SET_CURRENT_USER', payload: null });
  store.dispatch({ type: 'RESET' });

  // Five dispatches lead to two calls. Setting null without a user, changing the language and the
  // final `RESET` leave the user as it was.
  expect(setUserId.mock.calls).toEqual([['7'], [null]]);
  expect(setUser.mock.calls).toEqual([['7', 'Ada Martin', 'ada@example.com']]);
  expect(clearUser).toHaveBeenCalledTimes(1);
});
