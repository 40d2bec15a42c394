import { createRealtimeConnection, type RealtimeChannel } from '@/platform/realtime';

import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import { settings } from '../settings';

const { BASE_URL, PUSHER_APP_KEY, PUSHER_CLUSTER, PUSHER_HOST, PUSHER_PORT } = settings;

/** The one connection over which messages and presence come in while they happen. */
export class RealtimeClient {
  private static sharedInstance?: RealtimeClient;

  static getInstance() {
    return (this.sharedInstance ??= new RealtimeClient());
  }

  /** At the logout: what the former user may hear is not for the next one. */
  static destroyInstance() {
    this.sharedInstance?.connection.disconnect();
    this.sharedInstance = undefined;
  }

  private readonly connection = createRealtimeConnection({
    key: PUSHER_APP_KEY,
    cluster: PUSHER_CLUSTER,
    host: PUSHER_HOST || undefined,
    port: PUSHER_PORT ? Number(PUSHER_PORT) : undefined,
    isSecure: !PUSHER_HOST || BASE_URL.startsWith('https:'),
    authorizationURL: `${BASE_URL.replace('api/', '')}broadcasting/auth`,
    // The token of the moment: it may have been refreshed since the connection was made.
    getAuthorizationHeaders: (): Record<string, string> => {
      const { authorization } = AuthenticatedApiClient.default();
      return authorization ? { Authorization: authorization } : {};
    },
  });

  subscribe(channelName: string): RealtimeChannel {
    return this.connection.subscribe(channelName);
  }
}
