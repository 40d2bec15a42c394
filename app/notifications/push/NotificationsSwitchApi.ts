import type { ApiClient } from '@/core/http/ApiClient';
import { push } from '@/platform/push';

import { deviceEndpoint } from './deviceEndpoint';

/** Subscribes this device to notifications, both on the server and with the push service. */
export class NotificationsSwitchApi {
  /** The client must carry the app's token. */
  constructor(private readonly api: Pick<ApiClient, 'patch'>) {}

  /** Turning the system on turns push on as well. */
  async toggleNotificationsSystemEnabled(enabled: boolean) {
    await this.toggleSetting('notifications_system', enabled);
    if (enabled) await this.togglePushNotificationsEnabled(true);
    else push.setEnabled(false);
  }

  async togglePushNotificationsEnabled(enabled: boolean) {
    await this.toggleSetting('notifications_provider', enabled);
    push.setEnabled(enabled);
  }

  private async toggleSetting(setting: string, enabled: boolean) {
    await this.api.patch(await deviceEndpoint(`${setting}/${enabled ? 'subscribe' : 'unsubscribe'}`));
  }
}
