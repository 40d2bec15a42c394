import type Pusher from 'pusher-js';
import type { Channel, Options } from 'pusher-js';

import { lazily } from './lazily';

export type RealtimeOptions = {
  key: string;
  cluster: string;
  /** Only for a server of one's own; the service finds its hosts by the cluster. */
  host?: string;
  port?: number;
  isSecure: boolean;
  /** Where the server lets a person into a private channel. */
  authorizationURL: string;
  /** Asked anew for each channel: tokens change. */
  getAuthorizationHeaders: () => Record<string, string>;
};

export type RealtimeListener = (data: unknown) => void;

export type RealtimeChannel = {
  /** The server has let us in: only now events can be sent. */
  isSubscribed(): boolean;
  bind(event: string, listener: RealtimeListener): void;
  unbind(event: string, listener: RealtimeListener): void;
  trigger(event: string, data: unknown): void;
  unsubscribe(): void;
};

const loadClient = async () => {
  // The build for phones has its class only by name, whatever its types say.
  const build: { default: typeof Pusher; Pusher?: typeof Pusher } = await import('pusher-js');
  return build.Pusher ?? build.default;
};

const clientOptions = (options: RealtimeOptions): Options => ({
  cluster: options.cluster,
  forceTLS: options.isSecure,
  ...(options.host && { wsHost: options.host, wsPort: options.port, wssPort: options.port }),
  // Its other ways load a script from the service's own server.
  enabledTransports: ['ws', 'wss'],
  channelAuthorization: {
    transport: 'ajax',
    endpoint: options.authorizationURL,
    headersProvider: options.getAuthorizationHeaders,
  },
});

/** One connection, made for its first channel. What is asked of a channel before that is kept, in its order. */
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
        // As with a server that can't be reached, no events come where the client can't be loaded.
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
