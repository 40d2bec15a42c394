import { applyMiddleware, combineReducers, createStore, type Store } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { caches } from '@/core/cache/caches';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import { currentUserReducers } from '@/core/user/currentUserReducers';
import { keyValueStore } from '@/platform/keyValueStore';

import { fetchNotifications, setNotifications } from './notificationsActions';
import { notificationsReducers } from './notificationsReducers';
import { getUnreadNotificationsAmount } from './notificationsSelectors';

const answer = (id: number, changes: object = {}) => ({
  id,
  headings: '{"fr":"Nouveau message","en":"New message"}',
  contents: '{"fr":"Salut"}',
  data: '{"notification_type":"message_sended","item_id":42,"userId":"7","fullName":"Ada Martin"}',
  notification_status: { read: false },
  created_at: '2026-05-04T10:00:00.000Z',
  ...changes,
});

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
  const send = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(JSON.stringify({ data: list })));
  const reducer = combineReducers({ ...currentUserReducers, ...notificationsReducers });
  const middleware = applyMiddleware(withExtraArgument(new AuthenticatedApiClient()), promiseMiddleware);
  const store: Pick<Store<ReturnType<typeof reducer>>, 'getState'> & { dispatch: Dispatch } = createStore(
    reducer,
    middleware,
  );
  const lastRequest = () => {
    const [url, options] = send.mock.lastCall ?? [];
    return [String(url).split('/push_web_notifications/')[1], options?.headers];
  };
  return { ...store, send, lastRequest };
};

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
  dispatch({ type: 'SET_CURRENT_USER', payload: { id: '7' } });
  await dispatch(fetchNotifications());

  expect(lastRequest()[0]).toBe('account/get_notifications');
  const { notifications } = getState();
  expect(notifications.keySeq().toArray()).toEqual([1, 3]);
  expect(notifications.get(1)).toEqual(record);
  expect(notifications.get(3)).toMatchObject({ localized_titles: {}, extra_data: {}, was_read: true });
  expect(getUnreadNotificationsAmount(getState())).toBe(1);
  expect((await caches.notifications.getAll())?.data).toHaveLength(2);
});

test('reads the list of the device while nobody is signed in, once the server knows the device', async () => {
  const { dispatch, getState, send, lastRequest } = setUp([answer(1)]);
  dispatch({ type: 'APP_LOGIN_REQUEST', phase: 'success', payload: { access_token: 'of the app' } });
  dispatch(setNotifications([{ ...record, id: 9 }]));

  expect((await dispatch(fetchNotifications())).error).toBe(true);
  expect(send).not.toHaveBeenCalled();
  expect(getState().notifications.has(9)).toBe(true);

  await keyValueStore.setItem('currentDevice', '{"deviceID":5}');
  await dispatch(fetchNotifications());
  expect(lastRequest()).toEqual([
    'devices/5/get_notifications',
    expect.objectContaining({ Authorization: 'Bearer of the app' }),
  ]);
  expect(getState().notifications.keySeq().toArray()).toEqual([1]);
});
