import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { OfflineActionsDispatcher } from '@/core/offline/OfflineActionsDispatcher';
import { OfflineActionsDispatcherConnectionObserver } from '@/core/offline/OfflineActionsDispatcherConnectionObserver';
import type { AppToken } from '@/core/user/AppToken';

/** Sends the requests that earlier launches queued, and later ones whenever the connection returns. */
export const startOfflineQueue = async (
  api: AuthenticatedApiClient,
  appToken: Promise<AppToken | null>,
  getCurrentUserID: () => string | null,
) => {
  const clientsApi = new AuthenticatedApiClient();
  // After a refused refresh the token is gone at once, while the user stays in the store until the logout has ended.
  const getAuthenticatedUserID = () => (api.authenticationToken ? getCurrentUserID() : null);
  const dispatcher = OfflineActionsDispatcher.initShareInstance(api, clientsApi, getAuthenticatedUserID);
  const [token] = await Promise.all([appToken, dispatcher.initQueueFromStorage()]);
  if (token) clientsApi.authorization = `Bearer ${token.access_token}`;
  const observer = await OfflineActionsDispatcherConnectionObserver.initSharedInstance(dispatcher);
  await observer.start();
};
