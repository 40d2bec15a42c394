import { caches } from '@/core/cache/caches';
import { CurrentDeviceStorage } from '@/core/devices/CurrentDeviceStorage';
import { deviceNotificationsURL } from '@/core/http/apiURLs';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { CachedApi } from '@/core/offline/CachedApi';
import { ACTION_API_TYPE_CLIENT_APP } from '@/core/offline/OfflineApiAction';
import { OfflineApiActionHandler } from '@/core/offline/OfflineApiActionHandler';
import type { AppToken } from '@/core/user/AppToken';

import { NotificationsApi } from '../inbox/NotificationsApi';

/** The notifications of this device, for somebody who has no account. */
export class DeviceNotificationsApi extends NotificationsApi {
  static forApiWithToken(token: Pick<AppToken, 'access_token'> | null) {
    const api = new AuthenticatedApiClient();
    api.authorization = token ? `Bearer ${token.access_token}` : undefined;
    const offlineHandler = OfflineApiActionHandler.default(ACTION_API_TYPE_CLIENT_APP);
    return new DeviceNotificationsApi(new CachedApi(api, caches.deviceNotifications, offlineHandler));
  }

  protected override async endpoint(path: string) {
    const device = await new CurrentDeviceStorage().getCurrentDevice();
    if (!device) throw new Error('There is not current device');
    return `${deviceNotificationsURL}/${device.deviceID}/${path}`;
  }
}
