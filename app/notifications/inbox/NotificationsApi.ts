import { caches } from '@/core/cache/caches';
import type { ApiClient } from '@/core/http/ApiClient';
import { notificationsURL } from '@/core/http/apiURLs';
import { CachedApi } from '@/core/offline/CachedApi';
import type { WriteMethod } from '@/core/offline/OfflineApiAction';
import { OfflineApiActionHandler } from '@/core/offline/OfflineApiActionHandler';

import { type NotificationRecord, parseNotifications } from './notificationRecord';

/** The notifications of the signed-in account. */
export class NotificationsApi {
  static forApiAndCache(api: Pick<ApiClient, 'get' | WriteMethod>, cache = caches.notifications) {
    return new NotificationsApi(new CachedApi(api, cache, OfflineApiActionHandler.default()));
  }

  constructor(private readonly api: Pick<CachedApi<NotificationRecord>, 'get'>) {}

  async get(): Promise<NotificationRecord[]> {
    return this.api.get(await this.endpoint('get_notifications'), parseNotifications);
  }

  protected async endpoint(path: string) {
    return `${notificationsURL}/${path}`;
  }
}
