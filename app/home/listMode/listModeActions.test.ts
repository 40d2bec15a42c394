/*
 * Runs `fetchLists` three times against a fake `get`, which fails, answers and fails again, and
 * watches the banner state. The thunk middleware hands that `get` to the actions as its extra
 * argument.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { categoriesReducers } from '@/catalogue/categories/categoriesReducers';
import { itemsReducers } from '@/catalogue/itemsStore/itemsReducers';
import { referencePointReducers } from '@/catalogue/referencePoint/referencePointReducer';
import { transportFailure } from '@/core/http/transportFailure';
import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import { infoMessage } from '@/screen/banners/infoMessageReducer';

import { fetchLists } from './listModeActions';

test('a banner reports a lost connection only while stored lists stay on screen', async () => {
  // `get` looks this variable up on each call, so reassigning it changes the next response.
  let respond = (): unknown => Promise.reject(transportFailure('offline'));
  const store = createStore(
    combineReducers({
      ...categoriesReducers,
      ...itemsReducers,
      infoMessage,
      ...referencePointReducers,
      currentLocale: () => 'fr',
    }),
    applyMiddleware(withExtraArgument({ get: () => respond() }), promiseMiddleware),
  );
  const dispatch = store.dispatch as Dispatch;
  await dispatch(fetchLists(true, [12]));
  // Nothing is stored for 12 yet, so `fetchLists` stays silent.
  expect(store.getState().infoMessage).toBeNull();

  const lose = respond;
  // Even an empty answer stores a list for 12, and `hasStoredLists` asks for the key, not for
  // items.
  respond = () => Promise.resolve({ json: { data: [], meta: {} } });
  await dispatch(fetchLists(true, [12]));
  respond = lose;
  await dispatch(fetchLists(true, [12]));
  expect(store.getState().infoMessage).not.toBeNull();
});
