import { getAppAuthToken } from '@/core/app/appLoginActions';
import { DeviceRegistrar } from '@/core/devices/DeviceRegistrar';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { withResponseTimeout } from '@/core/http/transportFailure';
import type { AppToken } from '@/core/user/AppToken';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { updateTranslations } from '@/localisation/i18n';
import { fetchTranslations, setCurrentLocaleFromDevice } from '@/localisation/localeActions';
import { translationsStorage } from '@/localisation/translationsStorage';
import { PushNotificationsService } from '@/notifications/push/PushNotificationsService';
import { push } from '@/platform/push';
import { fontsReady } from '@/ui/fonts/fontsReady';

import type { AppStore } from '../createAppStore';
import { loadCachedDataToState } from './loadCachedDataToState';
import { startOfflineQueue } from './offlineQueue';

const restoreTexts = async () => {
  const stored = await translationsStorage().get();
  if (stored) updateTranslations(stored.data);
};

const restore = async ({ dispatch }: AppStore) => {
  await Promise.allSettled([dispatch(loadCachedDataToState()), restoreTexts(), fontsReady()]);
  dispatch(setCurrentLocaleFromDevice());
};

let restoration: Promise<void> | undefined;

/**
 * All that the first screen needs. It lies on the device, so that nobody waits for a server: what that adds comes
 * with `connectToServer`.
 */
export const restoreFromDevice = (store: AppStore) => (restoration ??= restore(store));

const registerDevice = async ({ getState }: AppStore, appToken: AppToken | null) => {
  push.setEnabled(getState().notificationsSettings.pushNotificationsEnabled);
  const registrar = DeviceRegistrar.forApiWithToken(appToken);
  const pushService = PushNotificationsService.sharedInstance;
  pushService?.startUpdatingDeviceOnSubscriptionChange(registrar);
  await withResponseTimeout(registrar.create(await pushService?.getCurrentPlayerID()));
};

const renewTexts = async ({ dispatch }: AppStore, appToken: AppToken | null) => {
  const result = await dispatch(fetchTranslations(appToken));
  if (!result.error) updateTranslations(result.payload);
};

const connect = async (store: AppStore, api: AuthenticatedApiClient) => {
  const tokenRequest = store.dispatch(getAppAuthToken());
  const queueStart = startOfflineQueue(api, tokenRequest, () => getCurrentUserID(store.getState()));
  const appToken = await tokenRequest;
  // Each reports its own failure, which costs nothing but its own effect.
  await Promise.allSettled([queueStart, registerDevice(store, appToken), renewTexts(store, appToken)]);
};

let connection: Promise<void> | undefined;

/** Goes on behind the first screens. Once per process, also when the start is gone through again. */
export const connectToServer = (store: AppStore) =>
  (connection ??= connect(store, AuthenticatedApiClient.default()));

/**
 * Resolves once the server knows this device and has got what earlier starts could not send. Without an answer it
 * resolves too, after a while.
 */
export const connectedToServer = async () => connection;
