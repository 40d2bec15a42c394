/*
 * Builds the Redux store and connects to it whatever has to follow its state. An action passes the
 * persistor's middleware, then the thunk middleware, which hands the API client to thunks, then
 * the promise middleware, and ends in the root reducer wrapped by `restorable`. The observers
 * start before the persistor does, so they are already listening when restored state arrives.
 */
import { applyMiddleware, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { clearSession, endExpiredSession } from '@/accounts/session/sessionActions';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { createLogErrorInBugsnag } from '@/core/reporting/createLogErrorInBugsnag';
import { AuthTokenUpdater } from '@/core/store/observers/AuthTokenUpdater';
import { BugsnagUserUpdater } from '@/core/store/observers/BugsnagUserUpdater';
import { FirebaseUserTracker } from '@/core/store/observers/FirebaseUserTracker';
import { LanguageHeaderUpdater } from '@/core/store/observers/LanguageHeaderUpdater';
import { TabSessionUpdater } from '@/core/store/observers/TabSessionUpdater';
import { Persistor, restorable } from '@/core/store/persistence/Persistor';
import type { DeviceStores } from '@/core/store/persistence/SliceStorage';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import type { StoreOf } from '@/core/store/useStore';

import { rootReducer, type RootState } from './rootReducer';
import { storages } from './storages';

export type AppStore = StoreOf<RootState>;

type Surroundings = {
  api: AuthenticatedApiClient;
  device: DeviceStores;
  /** Calls back when the app goes to the background and may be killed. */
  onBackground(listener: () => void): void;
};

const logStorageError = createLogErrorInBugsnag('Store Persistence Error');

/** Creates the store, restores the persisted state, and keeps the API client and the services in sync with it. */
export const createAppStore = ({ api, device, onBackground }: Surroundings) => {
  const persistor = new Persistor({
    reducer: rootReducer,
    storages,
    device,
    onBackground,
    report: (problem, storage, error) => logStorageError(error, problem, { storage }),
  });
  // The order of the middleware matters. The thunk middleware runs functions without passing them
  // on, so `promiseMiddleware` never receives one.
  const store: AppStore = createStore(
    restorable(rootReducer),
    applyMiddleware(persistor.middleware, withExtraArgument(api), promiseMiddleware),
  );

  const authTokenUpdater = new AuthTokenUpdater(store, api, endExpiredSession).start();
  const languageHeaderUpdater = new LanguageHeaderUpdater(store, api).start();
  const bugsnagUserUpdater = BugsnagUserUpdater.defaultForStore(store).start();
  const firebaseUserTracker = FirebaseUserTracker.defaultForStore(store).start();
  new TabSessionUpdater(store, clearSession).start();

  // This is not awaited, so the store is returned before the restore has finished. A caller that
  // needs the persisted state first awaits `persistor.restoreAll()`.
  void persistor.start(store);
  return {
    store,
    persistor,
    authTokenUpdater,
    languageHeaderUpdater,
    bugsnagUserUpdater,
    firebaseUserTracker,
  };
};
