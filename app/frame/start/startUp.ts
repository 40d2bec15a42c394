import { getAppAuthToken } from '@/core/app/appLoginActions';
import { DeviceRegistrar } from '@/core/devices/DeviceRegistrar';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { withResponseTimeout } from '@/core/http/transportFailure';
import type { Dispatch } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import type { AppToken } from '@/core/user/AppToken';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import { updateTranslations } from '@/localisation/i18n';
import { fetchTranslations, setCurrentLocaleFromDevice } from '@/localisation/localeActions';
import { translationsStorage } from '@/localisation/translationsStorage';
import { PushNotificationsService } from '@/notifications/push/PushNotificationsService';
import type { notifications } from '@/notifications/state';
import { push } from '@/platform/push';
import { fontsReady } from '@/ui/fonts/fontsReady';

import { loadCachedDataToState } from './loadCachedDataToState';
import { startOfflineQueue } from './offlineQueue';

/** The app's own store type would be an import cycle: it derives from action creators that import this module. */
type StartStore = {
  dispatch: Dispatch;
  getState(): CurrentUserState & StateOf<typeof notifications.reducers>;
};

const restoreTranslations = async () => {
  const stored = await translationsStorage().get();
  if (stored) updateTranslations(stored.data);
};

const restore = async ({ dispatch }: StartStore) => {
  await Promise.allSettled([dispatch(loadCachedDataToState()), restoreTranslations(), fontsReady()]);
  dispatch(setCurrentLocaleFromDevice());
};

let restoration: Promise<void> | undefined;

/**
 * Restores all that the first screen needs from storage, so the launch never waits for the server. Requests belong in
 * `connectToServer`.
 */
export const restoreFromDevice = (store: StartStore) => (restoration ??= restore(store));

const registerDevice = async ({ getState }: StartStore, appToken: AppToken | null) => {
  push.setEnabled(getState().notificationsSettings.pushNotificationsEnabled);
  const registrar = DeviceRegistrar.forApiWithToken(appToken);
  const pushService = PushNotificationsService.sharedInstance;
  pushService?.startUpdatingDeviceOnSubscriptionChange(registrar);
  await withResponseTimeout(registrar.create(await pushService?.getCurrentPlayerID()));
};

const refreshTranslations = async ({ dispatch }: StartStore, appToken: AppToken | null) => {
  const result = await dispatch(fetchTranslations(appToken));
  if (!result.error) updateTranslations(result.payload);
};

const connect = async (store: StartStore, api: AuthenticatedApiClient) => {
  const tokenRequest = store.dispatch(getAppAuthToken());
  const queueStart = startOfflineQueue(api, tokenRequest, () => getCurrentUserID(store.getState()));
  const appToken = await tokenRequest;
  // Each step reports its own failure, which must not stop the others.
  await Promise.allSettled([
    queueStart,
    registerDevice(store, appToken),
    refreshTranslations(store, appToken),
  ]);
};

let connection: Promise<void> | undefined;

/** Runs in the background, once per process, even if the splash screen mounts again. */
export const connectToServer = (store: StartStore) =>
  (connection ??= connect(store, AuthenticatedApiClient.default()));

/**
 * Resolves once the device is registered and the offline queue has been sent, or once those requests have failed or
 * timed out.
 */
export const connectedToServer = async () => connection;
