/*
 * Creates the app's store when first imported, on the platform's key-value and secret storage, and
 * shares the default API client with it.
 */
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { appState } from '@/platform/appState';
import { trackChange } from '@/platform/ignoreBlindPresses';
import { keyValueStore } from '@/platform/keyValueStore';
import { secretStore } from '@/platform/secretStore';

import { createAppStore } from './createAppStore';

export const api = AuthenticatedApiClient.default();

/** This is the app's only store. */
export const {
  store,
  persistor,
  authTokenUpdater,
  languageHeaderUpdater,
  bugsnagUserUpdater,
  firebaseUserTracker,
} = createAppStore({
  api,
  device: { keyValueStore, secretStore },
  // Every status but `active` counts, so on iOS the listener runs for `inactive` and again for
  // `background`.
  onBackground: (listener) => void appState.subscribe((status) => status !== 'active' && listener()),
});

store.subscribe(trackChange);
