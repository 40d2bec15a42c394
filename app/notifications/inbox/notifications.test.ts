/*
 * Tests the notifications from the server's answer to the store, the cache, the selectors and the
 * navigation. The store has the real reducers, middleware and API client, and only fetch is
 * replaced. The caches and the stored device outlive a single test, so they are emptied after each
 * one.
 */
import { applyMiddleware, combineReducers, createStore, type Store } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { caches } from '@/core/cache/caches';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import { responseOf } from '@/core/store/storeFixtures';
import { setCurrentUser } from '@/core/user/currentUserActions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { currentUserReducers } from '@/core/user/currentUserReducers';
import { keyValueStore } from '@/platform/keyValueStore';

import { Notification } from './Notification';
import { parseNotifications } from './notificationRecord';
import {
  bulkDeleteNotifications,
  clearNotifications,
  deleteNotification,
  fetchNotifications,
  markNotificationsAsRead,
  setNotifications,
} from './notificationsActions';
import { notificationsReducers } from './notificationsReducers';
import {
  getNotifications,
  getSpecificNotifications,
  getUnreadNotificationsAmount,
} from './notificationsSelectors';
import { openNotification } from './openNotification';

/**
 * An entry as the server sends it, with JSON inside its texts. The contents exist in French only,
 * which lets the tests see the fallback.
 */
const answer = (id: number, changes: object = {}) => ({
  id,
  headings: '{"fr":"Nouveau message","en":"New message"}',
  contents: '{"fr":"Salut"}',
  data: '{"notification_type":"message_sended","item_id":42,"userId":"7","fullName":"Ada Martin"}',
  notification_status: { read: false },
  created_at: '2026-05-04T10:00:00.000Z',
  ...changes,
});

/**
 * What answer(1) has to become after parsing. Fields that parse to undefined, such as the image,
 * can be left out because toEqual ignores them.
 */
const record = {
  id: 1,
  localized_titles: { fr: 'Nouveau message', en: 'New message' },
  localized_descriptions: { fr: 'Salut' },
  item_id: 42,
  created_at: '2026-05-04T10:00:00.000Z',
  was_read: false,
  from_draft_item: false,
  notification_type: 'message_sended',
  extra_data: { userId: '7', fullName: 'Ada Martin' },
};

const setUp = (list: object[]) => {
  // Each call builds a new Response, because a body can be read only once.
  const send = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(JSON.stringify({ data: list })));
  const reducer = combineReducers({ ...currentUserReducers, ...notificationsReducers });
  // The thunk middleware stands first, so functions are run before the promise middleware sees the
  // actions that they dispatch. The client is the third argument that the thunks receive.
  const middleware = applyMiddleware(withExtraArgument(new AuthenticatedApiClient()), promiseMiddleware);
  const store: Pick<Store<ReturnType<typeof reducer>>, 'getState'> & { dispatch: Dispatch } = createStore(
    reducer,
    middleware,
  );
  // Gives the part of the address after the common prefix, such as "account/remove/2", and the
  // headers of the latest request.
  const lastRequest = () => {
    const [url, options] = send.mock.lastCall ?? [];
    return [String(url).split('/push_web_notifications/')[1], options?.headers];
  };
  return { ...store, send, lastRequest };
};

/**
 * The token lasts 3600 seconds from created_at. An age of 0 is thus fresh, and an age of 3601 has
 * expired by one second.
 */
const appTokenOfAge = (seconds: number) =>
  responseOf('APP_LOGIN_REQUEST', {
    access_token: 'of the app',
    expires_in: 3600,
    created_at: new Date(Date.now() - seconds * 1000),
  });

afterEach(async () => {
  jest.restoreAllMocks();
  await keyValueStore.removeItem('currentDevice');
  await Promise.all([caches.notifications.clear(), caches.deviceNotifications.clear()]);
});

test('reads the list of the signed-in user, and leaves out what makes no sense', async () => {
  const { dispatch, getState, lastRequest } = setUp([
    answer(1),
    answer(2, { notification_status: undefined }),
    answer(3, { headings: 'no JSON', data: null, notification_status: { read: true } }),
  ]);
  // With a current user in the state, the thunks choose the account's list over that of the
  // device.
  dispatch(setCurrentUser({ id: '7' } as CurrentUserRecord));
  await dispatch(fetchNotifications());

  expect(lastRequest()[0]).toBe('account/get_notifications');
  const { notifications } = getState();
  // Entry 2 has no status object, so reading its flag throws and the entry is dropped. Entry 3
  // stays, since unreadable headings and missing data only become empty objects.
  expect(notifications.keySeq().toArray()).toEqual([1, 3]);
  expect(notifications.get(1)).toEqual(record);
  expect(notifications.get(3)).toMatchObject({ localized_titles: {}, extra_data: {}, was_read: true });
  // Of the two that are left, entry 3 is already read, so only entry 1 counts.
  expect(getUnreadNotificationsAmount(getState())).toBe(1);
  // The cache holds parsed records too, so the dropped entry isn't in it either.
  expect((await caches.notifications.getAll())?.data).toHaveLength(2);
});

test('reads the list of the device while nobody is signed in, once the server knows the device', async () => {
  const { dispatch, getState, send, lastRequest } = setUp([answer(1)]);
  dispatch(appTokenOfAge(0));
  // Puts an entry in the store that the server's answer lacks, to show when the list is replaced
  // and when it isn't.
  dispatch(setNotifications([{ ...record, id: 9 }]));

  // No device is stored yet, so the fetch fails before any request goes out, and the old entry 9
  // stays in the list.
  expect((await dispatch(fetchNotifications())).error).toBe(true);
  expect(send).not.toHaveBeenCalled();
  expect(getState().notifications.has(9)).toBe(true);

  await keyValueStore.setItem('currentDevice', '{"deviceID":5}');
  await dispatch(fetchNotifications());
  expect(lastRequest()).toEqual([
    'devices/5/get_notifications',
    expect.objectContaining({ Authorization: 'Bearer of the app' }),
  ]);
  // A successful fetch replaces the list instead of merging into it, so entry 9 is gone.
  expect(getState().notifications.keySeq().toArray()).toEqual([1]);
});

test('renews an expired app token before it asks for the list of the device', async () => {
  const { dispatch, send, lastRequest } = setUp([answer(1)]);
  await keyValueStore.setItem('currentDevice', '{"deviceID":5}');
  dispatch(appTokenOfAge(3601));
  // This answers the first request only, which is the one for the token. The request for the list
  // then gets the usual answer.
  send.mockResolvedValueOnce(new Response('{"data":{"access_token":"renewed","expires_in":3600}}'));

  expect((await dispatch(fetchNotifications())).error).toBeUndefined();
  expect(lastRequest()[1]).toMatchObject({ Authorization: 'Bearer renewed' });
});

test('applies each write to the store and the cache, unless the server refuses it', async () => {
  const { dispatch, getState, send, lastRequest } = setUp([1, 2, 3, 4].map((id) => answer(id)));
  dispatch(setCurrentUser({ id: '7' } as CurrentUserRecord));
  await dispatch(fetchNotifications());
  // Writes the store and the cache as one line each, with read entries in brackets, and expects
  // the same from both. "(1) 3" would mean that 1 is read and 3 is not.
  const expectList = async (expected: string) => {
    const lists = [[...getState().notifications.values()], (await caches.notifications.getAll())?.data ?? []];
    const summaries = lists.map((list) =>
      list.map(({ id, was_read }) => (was_read ? `(${id})` : id)).join(' '),
    );
    expect(summaries).toEqual([expected, expected]);
  };

  // No entry has the id 99. It is sent along all the same, but must not create a record in either
  // list.
  await dispatch(markNotificationsAsRead([1, 2, 99]));
  expect(send.mock.lastCall?.[1]).toMatchObject({ method: 'PATCH', body: '{"notification_ids":[1,2,99]}' });
  await expectList('(1) (2) 3 4');

  // Only the next request is refused. The deletion reports its error, and entry 2 stays in both
  // lists.
  send.mockResolvedValueOnce(new Response('{}', { status: 500 }));
  expect((await dispatch(deleteNotification(2))).error).toBe(true);
  await expectList('(1) (2) 3 4');

  // The same deletion now succeeds, and the bulk deletion then takes 1 and 4, which leaves 3.
  await dispatch(deleteNotification(2));
  expect(lastRequest()[0]).toBe('account/remove/2');
  await dispatch(bulkDeleteNotifications([1, 4]));
  expect(lastRequest()[0]).toBe('account/remove_bulked');
  await expectList('3');

  await dispatch(clearNotifications());
  await expectList('');
});

test('lists the newest first, keeps the order of equal times, and falls back text by text', () => {
  const { dispatch, getState } = setUp([]);
  // A day later than the others, so it comes first although it is given last. Its English title is
  // a number and there is no French one, which leaves an empty title.
  const newest = answer(3, { created_at: '2026-05-05T10:00:00.000Z', headings: '{"en":7}', data: null });
  dispatch(setNotifications(parseNotifications({ data: [answer(2), answer(1), newest] })));

  // The descriptions have no English text, so all three show the French one. Entries 2 and 1 have
  // equal times and stay in the order in which they were given.
  const notifications = getNotifications({ ...getState(), currentLocale: 'en' });
  expect(notifications.map(({ id, title, description }) => [id, title, description])).toEqual([
    [3, '', 'Salut'],
    [2, 'New message', 'Salut'],
    [1, 'New message', 'Salut'],
  ]);

  // Gives the ids of the message notifications about one chat, in the order of the store.
  const about = (itemId: number | string) => [
    ...getSpecificNotifications(getState(), { itemId, notificationType: 'message_sended' }).keys(),
  ];
  // The item id was parsed to the number 42, and the comparison is strict, so the text "42" finds
  // nothing.
  expect([about(42), about('42')]).toEqual([[2, 1], []]);
});

/**
 * The ids are text here, as a push may carry them. The expected calls show which of them become
 * numbers.
 */
const chat = { notification_type: 'message_sended', item_id: '42', userId: '7', fullName: 'Ada Martin' };
const place = { notification_type: 'item_news', item_id: '12', item_type: 'places' };

// Each row holds a name, the data of the notification, whether somebody is signed in, and the
// expected navigations. In the last row "none" isn't a number, so the notification has no subject
// and opens nothing.
test.each([
  [
    'a match request',
    { notification_type: 'match_request_accepted', item_id: 7 },
    true,
    [['userProfile', { userId: '7' }]],
  ],
  [
    'a message',
    chat,
    true,
    [['chatConversation', { chatId: 42, userId: '7', fullName: 'Ada Martin', fromProfile: true }]],
  ],
  ['a message while signed out', chat, false, []],
  [
    'a new status',
    { ...place, notification_type: 'status_change' },
    true,
    [['itemDetail', { itemID: 12, fromNotification: true }]],
  ],
  [
    'news of a place',
    place,
    false,
    [['itemFullInformation', { itemID: 12, itemType: 'places', fromNotification: true }]],
  ],
  ['a malformed subject', { notification_type: 7, item_id: 'none' }, true, []],
])('leads from %s to its screen, if there is one', (_, data, isSignedIn, calls) => {
  const navigate = jest.fn();
  // The data takes the whole way from the server's JSON through the record and the model, so the
  // conversion of the ids is tested along with the choice of the screen.
  for (const parsed of parseNotifications({ data: [answer(1, { data: JSON.stringify(data) })] })) {
    openNotification(Notification.fromJSON(parsed, 'fr'), { navigate }, isSignedIn);
  }
  expect(navigate.mock.calls).toEqual(calls);
});
