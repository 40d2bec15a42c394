import { getAppAuthToken } from '@/core/app/appLoginActions';
import { createClientAppApi } from '@/core/app/createClientAppApi';
import { DeviceRegistrar } from '@/core/devices/DeviceRegistrar';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { withResponseTimeout } from '@/core/http/transportFailure';
import type { Dispatch } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import type { AppToken } from '@/core/user/AppToken';
import { type CurrentUserState, getCurrentUserID } from '@/core/user/currentUserSelectors';
import { updateTranslations } from '@/localisation/i18n';
import { fetchTranslations } from '@/localisation/localeActions';
import { fetchNotifications } from '@/notifications/inbox/notificationsActions';
import { PushNotificationsService } from '@/notifications/push/PushNotificationsService';
import type { notifications } from '@/notifications/state';
import { networkStatus } from '@/platform/networkStatus';
import { push } from '@/platform/push';

import { startOfflineQueue } from './offlineQueue';

/** The app's own store type would be an import cycle: it derives from action creators that import this module. */
type StartStore = {
  dispatch: Dispatch;
  getState(): CurrentUserState & StateOf<typeof notifications.reducers>;
};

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

let connection: Promise<void> | undefined;

/** Each step reports its own failure, which must not stop the other. */
const introduceApp = async (store: StartStore) => {
  const appToken = await store.dispatch(getAppAuthToken());
  await Promise.allSettled([registerDevice(store, appToken), refreshTranslations(store, appToken)]);
  return appToken !== null;
};

/** Without this, a launch with no network would leave the device unregistered until the next launch. */
const introduceAppOnceOnline = (store: StartStore) => {
  const unsubscribe = networkStatus.subscribe(({ isConnected }) => {
    if (!isConnected) return;
    connection = introduceApp(store).then((hasToken) => {
      if (!hasToken) return;
      unsubscribe();
      // A guest's notifications belong to the device, so they could not be fetched before it was registered.
      void store.dispatch(fetchNotifications());
    });
  });
};

const connect = async (store: StartStore, api: AuthenticatedApiClient) => {
  const clientsApi = createClientAppApi(store.dispatch);
  const queueStart = startOfflineQueue(api, clientsApi, () => getCurrentUserID(store.getState()));
  const [hasToken] = await Promise.all([introduceApp(store), queueStart.catch(() => undefined)]);
  if (!hasToken) introduceAppOnceOnline(store);
};

/** Runs in the background, once per process, even if the splash screen mounts again. */
export const connectToServer = (store: StartStore) =>
  (connection ??= connect(store, AuthenticatedApiClient.default()));

/** Resolves once the registration of the device and the offline queue have ended, successfully or not. */
export const connectionAttempt = async () => connection;
