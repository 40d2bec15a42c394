import { createRealtimeConnection, type RealtimeChannel } from '@/platform/realtime';

import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import { settings } from '../settings';

const { BASE_URL, PUSHER_APP_KEY, PUSHER_CLUSTER, PUSHER_HOST, PUSHER_PORT } = settings;

/** Holds the app's single WebSocket connection, which delivers chat messages and presence events. */
export class RealtimeClient {
  private static sharedInstance?: RealtimeClient;

  static getInstance() {
    return (this.sharedInstance ??= new RealtimeClient());
  }

  /** The logout calls this, so that the next user doesn't inherit the previous user's channels. */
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
    // The token is read each time, because it may have been refreshed since the connection was opened.
    getAuthorizationHeaders: (): Record<string, string> => {
      const { authorization } = AuthenticatedApiClient.default();
      return authorization ? { Authorization: authorization } : {};
    },
  });

  subscribe(channelName: string): RealtimeChannel {
    return this.connection.subscribe(channelName);
  }
}
