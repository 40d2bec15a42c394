/*
 * Checks which part of the notification settings is read back from storage, and how overlapping
 * changes to them settle. The second test runs the real actions and reducers in a Redux store with
 * fetch mocked, so the order of the requests and the state after a failure can be seen together.
 */
import { applyMiddleware, combineReducers, createStore, type Store } from 'redux';
import { thunk } from 'redux-thunk';

import type { Dispatch } from '@/core/store/actions';
import { settingsSlice } from '@/core/store/followSetting';
import type { DeviceStores } from '@/core/store/persistence/SliceStorage';
import type { StateEncoding } from '@/core/store/persistence/stateEncoding';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import { responseOf } from '@/core/store/storeFixtures';
import { waitDelay } from '@/core/time/waitDelay';
import { currentUserReducers } from '@/core/user/currentUserReducers';
import { keyValueStore } from '@/platform/keyValueStore';

import {
  toggleNotificationsSystemEnabled,
  togglePushNotificationsEnabled,
} from './notificationsSettingsActions';
import { notificationsSettingsReducers } from './notificationsSettingsReducers';

test('only the choices are persisted, since a failure after the next launch must not bring back what was before', async () => {
  const encoding = { toText: JSON.stringify, fromText: JSON.parse } as StateEncoding;
  const storage = settingsSlice('', {} as DeviceStores, encoding);
  const text = storage.change({ isOn: false, onServer: { isOn: true } } as object);
  expect(await storage.read(text)).toEqual({ isOn: false });
});

test('quick presses reach the server in order, and a refused one leaves the later one alone', async () => {
  // deviceEndpoint rejects without a stored device, and the 5 becomes the part of the URL that the
  // mock splits at.
  await keyValueStore.setItem('currentDevice', '{"deviceID":5}');
  const answered: string[] = [];
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
    // Jest records a call before it runs the implementation, so the length is already 1 during the
    // first request.
    const isFirst = send.mock.calls.length === 1;
    // If the second request didn't wait for this one, it would be answered within these 50 ms and
    // come first in the list.
    if (isFirst) await waitDelay(50);
    answered.push(String(url).split('/devices/5/')[1] ?? '');
    return new Response(null, { status: isFirst ? 500 : 200 });
  });
  const reducer = combineReducers({ ...currentUserReducers, ...notificationsSettingsReducers });
  const { dispatch, getState }: Pick<Store<ReturnType<typeof reducer>>, 'getState'> & { dispatch: Dispatch } =
    createStore(reducer, applyMiddleware(thunk, promiseMiddleware));
  dispatch(responseOf('APP_LOGIN_REQUEST', { access_token: 'a', expires_in: 3600, created_at: new Date() }));

  await Promise.all([
    dispatch(togglePushNotificationsEnabled(false)),
    dispatch(toggleNotificationsSystemEnabled(false)),
  ]);
  // Turning the system off also clears the notifications, which may send more requests. The slice
  // leaves those out.
  expect(answered.slice(0, 2)).toEqual([
    'notifications_provider/unsubscribe',
    'notifications_system/unsubscribe',
  ]);
  // The refused change had started from true. Going back to that would undo the second press,
  // which also set pushNotificationsEnabled to false.
  expect(getState().notificationsSettings).toMatchObject({
    notificationsSystemEnabled: false,
    pushNotificationsEnabled: false,
  });
});
