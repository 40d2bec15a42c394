/*
 * Reads, marks and removes the notifications through a cached API, which gets the ids along with
 * each write. Every request takes its address from endpoint, which is protected and asynchronous,
 * so a subclass can look something up before it answers.
 */
import { requireNetwork } from '@/core/app/netInfo';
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

  constructor(private readonly api: CachedApi<NotificationRecord>) {}

  async get(): Promise<NotificationRecord[]> {
    // If this rejects, the call ends here and no address is built.
    await requireNetwork();
    return this.api.get(await this.endpoint('get_notifications'), parseNotifications);
  }

  async markAsRead(ids: number[]) {
    const body = { notification_ids: ids };
    // The ids go to the server in the body, and again beside the change for the stored records.
    // After [1, 2] both cached records have was_read set.
    return this.api.put(await this.endpoint('read'), body, ids, { was_read: true }, {}, 'patch');
  }

  async delete(id: number) {
    return this.api.delete(await this.endpoint(`remove/${id}`), id, {}, 'patch');
  }

  async bulkDelete(ids: number[]) {
    return this.api.bulkDelete(
      await this.endpoint('remove_bulked'),
      { notification_ids: ids },
      ids,
      {},
      'patch',
    );
  }

  protected async endpoint(path: string) {
    return `${notificationsURL}/${path}`;
  }
}
