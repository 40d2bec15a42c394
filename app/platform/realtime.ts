import type Pusher from 'pusher-js';
import type { Channel, Options } from 'pusher-js';

import { lazily } from './lazily';

export type RealtimeOptions = {
  key: string;
  cluster: string;
  /** Only a self-hosted server needs this. The hosted service derives its host from the cluster. */
  host?: string;
  port?: number;
  isSecure: boolean;
  /** This endpoint authorises subscriptions to private channels. */
  authorizationURL: string;
  /** This is called for each channel, because the token may have changed. */
  getAuthorizationHeaders: () => Record<string, string>;
};

export type RealtimeListener = (data: unknown) => void;

export type RealtimeChannel = {
  /** Events can be triggered only after the server has accepted the subscription. */
  isSubscribed(): boolean;
  bind(event: string, listener: RealtimeListener): void;
  unbind(event: string, listener: RealtimeListener): void;
  trigger(event: string, data: unknown): void;
  unsubscribe(): void;
};

const loadClient = async () => {
  // The React Native build has only a named export, despite what its types say.
  const build: { default: typeof Pusher; Pusher?: typeof Pusher } = await import('pusher-js');
  return build.Pusher ?? build.default;
};

const clientOptions = (options: RealtimeOptions): Options => ({
  cluster: options.cluster,
  forceTLS: options.isSecure,
  ...(options.host && { wsHost: options.host, wsPort: options.port, wssPort: options.port }),
  // The fallback transports would load a script from the service's CDN.
  enabledTransports: ['ws', 'wss'],
  channelAuthorization: {
    transport: 'ajax',
    endpoint: options.authorizationURL,
    headersProvider: options.getAuthorizationHeaders,
  },
});

/** Connects on the first subscription. Calls on a channel before then are buffered in order. */
export const createRealtimeConnection = (options: RealtimeOptions) => {
  let client: Pusher | undefined;
  let isClosed = false;

  const connect = lazily(async () => {
    const PusherClient = await loadClient();
    if (isClosed) throw new Error('The connection was closed before it was made');
    client = new PusherClient(options.key, clientOptions(options));
    return client;
  });

  return {
    subscribe(name: string): RealtimeChannel {
      let channel: Channel | undefined;
      const subscribing = connect().then((connected) => {
        channel = connected.subscribe(name);
        return channel;
      });
      const withChannel = (call: (channel: Channel) => void) => {
        // When the client can't be loaded no events arrive, just as when the server is unreachable.
        subscribing.then(call).catch(() => undefined);
      };
      return {
        isSubscribed: () => channel?.subscribed ?? false,
        bind: (event, listener) => withChannel((joined) => joined.bind(event, listener)),
        unbind: (event, listener) => withChannel((joined) => joined.unbind(event, listener)),
        trigger(event, data) {
          if (channel?.subscribed) channel.trigger(event, data);
        },
        unsubscribe: () => withChannel(() => client?.unsubscribe(name)),
      };
    },
    disconnect() {
      isClosed = true;
      client?.disconnect();
    },
  };
};
