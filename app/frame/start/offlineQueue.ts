import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { OfflineActionsDispatcher } from '@/core/offline/OfflineActionsDispatcher';
import { OfflineActionsDispatcherConnectionObserver } from '@/core/offline/OfflineActionsDispatcherConnectionObserver';

/** Sends the requests that earlier launches queued, and later ones whenever the connection returns. */
export const startOfflineQueue = async (
  api: AuthenticatedApiClient,
  clientsApi: AuthenticatedApiClient,
  getCurrentUserID: () => string | null,
) => {
  // After a refused refresh the token is gone at once, while the user stays in the store until the logout has ended.
  const getAuthenticatedUserID = () => (api.authenticationToken ? getCurrentUserID() : null);
  const dispatcher = OfflineActionsDispatcher.initShareInstance(api, clientsApi, getAuthenticatedUserID);
  await dispatcher.initQueueFromStorage();
  const observer = await OfflineActionsDispatcherConnectionObserver.initSharedInstance(dispatcher);
  await observer.start();
};
