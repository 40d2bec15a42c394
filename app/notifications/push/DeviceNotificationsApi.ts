import { caches } from '@/core/cache/caches';
import { CurrentDeviceStorage } from '@/core/devices/CurrentDeviceStorage';
import type { ApiClient } from '@/core/http/ApiClient';
import { deviceNotificationsURL } from '@/core/http/apiURLs';
import { CachedApi } from '@/core/offline/CachedApi';
import { ACTION_API_TYPE_CLIENT_APP } from '@/core/offline/OfflineApiAction';
import { OfflineApiActionHandler } from '@/core/offline/OfflineApiActionHandler';

import { NotificationsApi } from '../inbox/NotificationsApi';

/** The notifications of this device, for somebody who has no account. */
export class DeviceNotificationsApi extends NotificationsApi {
  static forClientAppApi(api: ApiClient) {
    const offlineHandler = OfflineApiActionHandler.default(ACTION_API_TYPE_CLIENT_APP);
    return new DeviceNotificationsApi(new CachedApi(api, caches.deviceNotifications, offlineHandler));
  }

  protected override async endpoint(path: string) {
    const device = await new CurrentDeviceStorage().getCurrentDevice();
    if (!device) throw new Error('There is not current device');
    return `${deviceNotificationsURL}/${device.deviceID}/${path}`;
  }
}
