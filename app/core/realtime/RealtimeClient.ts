import { createRealtimeConnection, type RealtimeChannel } from '@/platform/realtime';

import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import { encodeForm, FORM_HEADERS } from '../http/encodeForm';
import { settings } from '../settings';

const { BASE_URL, PUSHER_APP_KEY, PUSHER_CLUSTER, PUSHER_HOST, PUSHER_PORT } = settings;

const AUTHORIZATION_URL = `${BASE_URL.replace('api/', '')}broadcasting/auth`;

/** Holds the app's single WebSocket connection, which delivers chat messages and presence events. */
export class RealtimeClient {
  private static sharedInstance?: RealtimeClient;

  static getInstance() {
    return (this.sharedInstance ??= new RealtimeClient());
  }

  /** The logout calls this, so that the next user doesn't inherit the previous user's channels. */
  static destroyInstance() {
    AuthenticatedApiClient.default().onAnswer = undefined;
    this.sharedInstance?.connection.disconnect();
    this.sharedInstance = undefined;
  }

  private readonly connection = createRealtimeConnection({
    key: PUSHER_APP_KEY,
    cluster: PUSHER_CLUSTER,
    host: PUSHER_HOST || undefined,
    port: PUSHER_PORT ? Number(PUSHER_PORT) : undefined,
    isSecure: !PUSHER_HOST || BASE_URL.startsWith('https:'),
    // The API client sends the current token, and refreshes it when it has expired.
    authorize: async (socket_id, channel_name) => {
      const form = encodeForm({ socket_id, channel_name });
      const { json } = await AuthenticatedApiClient.default().post(AUTHORIZATION_URL, form, FORM_HEADERS);
      if (typeof json?.auth !== 'string') throw new Error('The response holds no signature');
      return json;
    },
  });

  private constructor() {
    AuthenticatedApiClient.default().onAnswer = () => this.connection.hurry();
  }

  subscribe(channelName: string): RealtimeChannel {
    return this.connection.subscribe(channelName);
  }
}
