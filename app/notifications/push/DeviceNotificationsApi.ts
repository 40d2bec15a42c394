/*
 * Puts each path of the inherited notifications API under the current device instead of an
 * account, so an endpoint can't be resolved until a device has been registered.
 */
import { caches } from '@/core/cache/caches';
import type { ApiClient } from '@/core/http/ApiClient';
import { CachedApi } from '@/core/offline/CachedApi';
import { ACTION_API_TYPE_CLIENT_APP } from '@/core/offline/OfflineApiAction';
import { OfflineApiActionHandler } from '@/core/offline/OfflineApiActionHandler';

import { NotificationsApi } from '../inbox/NotificationsApi';
import { deviceEndpoint } from './deviceEndpoint';

/** The notifications of this device, for somebody who has no account. */
export class DeviceNotificationsApi extends NotificationsApi {
  static forClientAppApi(api: ApiClient) {
    const offlineHandler = OfflineApiActionHandler.default(ACTION_API_TYPE_CLIENT_APP);
    return new DeviceNotificationsApi(new CachedApi(api, caches.deviceNotifications, offlineHandler));
  }

  /**
   * deviceEndpoint asks the storage for the device on each call, so this object may be built
   * before the registration.
   */
  protected override endpoint(path: string) {
    return deviceEndpoint(path);
  }
}
