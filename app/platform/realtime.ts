import type Pusher from 'pusher-js';
import type { ChannelAuthorizationCallback } from 'pusher-js';

import { appState } from './appState';
import { lazily } from './lazily';
import { onReconnect } from './networkStatus';

type Authorization = NonNullable<Parameters<ChannelAuthorizationCallback>[1]>;

export type RealtimeOptions = {
  key: string;
  cluster: string;
  /** Only a self-hosted server needs this. The hosted service derives its host from the cluster. */
  host?: string;
  port?: number;
  isSecure: boolean;
  /** Asks the app's server to sign a subscription. This is called for each channel, and again after a reconnect. */
  authorize: (socketID: string, channelName: string) => Promise<Authorization>;
};

/** The service names the user behind a client event on a presence channel. */
export type RealtimeListener = (data: unknown, source?: { user_id?: string }) => void;

/** A channel emits this once the server has accepted it, and again after each reconnect. */
export const SUBSCRIBED = 'pusher:subscription_succeeded';
/** A channel emits this when the connection is lost, and with it all that the others send until the next `SUBSCRIBED`. */
export const DISCONNECTED = 'disconnected';
/** A channel emits this with the reason why `authorize` rejected. The library's own event drops the status. */
export const REFUSED = 'authorization_refused';

export type RealtimeChannel = {
  /** Events can be triggered only after the server has accepted the subscription. */
  isSubscribed(): boolean;
  bind(event: string, listener: RealtimeListener): void;
  unbind(event: string, listener: RealtimeListener): void;
  trigger(event: string, data: unknown): void;
  /** Asks again after a refusal. */
  resubscribe(): void;
  /** The channel is left once each of its subscribers has called this. */
  unsubscribe(): void;
};

const loadClient = async () => {
  // The React Native build has only a named export, despite what its types say.
  const build: { default: typeof Pusher; Pusher?: typeof Pusher } = await import('pusher-js');
  return build.Pusher ?? build.default;
};

const untilReconnected = () =>
  new Promise<void>((resolve) => {
    const unsubscribe = onReconnect(() => {
      unsubscribe();
      resolve();
    });
  });

const createClient = (PusherClient: typeof Pusher, options: RealtimeOptions) => {
  const client: Pusher = new PusherClient(options.key, {
    cluster: options.cluster,
    forceTLS: options.isSecure,
    ...(options.host && { wsHost: options.host, wsPort: options.port, wssPort: options.port }),
    // The fallback transports would load a script from the service's CDN.
    enabledTransports: ['ws'],
    channelAuthorization: {
      customHandler: ({ socketId, channelName }, settle) =>
        options.authorize(socketId, channelName).then(
          (authorization) => settle(null, authorization),
          (failure: unknown) => {
            settle(new Error('The subscription was refused'), null);
            client.channel(channelName)?.emit(REFUSED, failure);
          },
        ),
    },
  });
  return client;
};

/** In milliseconds. The library tries again after 15 seconds at first, and after a minute later on. */
const FIRST_PATIENCE = 1000;

/** In milliseconds. */
const CHECK_EVERY = 5000;

/** In milliseconds. A slow network needs this long to open a socket, and the library gives up then, too. */
const LONGEST_SILENCE = 15_000;

/** The library waits out an attempt's time although it has failed, and only its log tells. */
const hasFailed = ({ timeline }: Pusher) =>
  timeline.events.some(({ cid, state }) => cid === timeline.uniqueID && state === 'closed');

const reconnect = (client: Pusher) => {
  client.disconnect();
  client.connect();
};

/** Connects on the first subscription. Calls on a channel before then are buffered in order. */
export const createRealtimeConnection = (options: RealtimeOptions) => {
  const subscriptions = new Set<{ name: string }>();
  const isWanted = (name: string) => [...subscriptions].some((subscription) => subscription.name === name);
  let client: Pusher | undefined;
  let isClosed = false;
  /** Since when the server owes a word, after a ping or the start of an attempt. */
  let waitsSince = Infinity;
  let patience = FIRST_PATIENCE;
  let checks: ReturnType<typeof setInterval> | undefined;

  /**
   * Somebody who only waits for a message sends no request whose answer could `hurry` the socket, and the library needs
   * two and a half minutes to notice that a server has gone without a word. So this looks while there are channels.
   */
  const keepChecking = () => {
    clearInterval(checks);
    checks = setInterval(() => {
      // The library disconnects when the server refuses it for good, which holds for later attempts, too.
      if (!client || client.connection.state === 'disconnected' || appState.current() === 'background')
        return;
      if (hasFailed(client) || Date.now() - waitsSince >= LONGEST_SILENCE) reconnect(client);
      waitsSince = Math.min(waitsSince, Date.now());
      client.send_event('pusher:ping', {});
    }, CHECK_EVERY);
  };

  const connect = lazily(async () => {
    const PusherClient = await loadClient();
    if (isClosed) throw new Error('The connection was closed before it was made');
    const created = createClient(PusherClient, options);
    waitsSince = Date.now();
    created.connection.bind('connecting', () => {
      waitsSince = Date.now();
      for (const channel of created.allChannels()) {
        if (isWanted(channel.name)) channel.emit(DISCONNECTED);
        // The library keeps a channel that was left during its authorisation, and would join it after a reconnect.
        else created.unsubscribe(channel.name);
      }
    });
    created.connection.bind('connected', () => {
      patience = FIRST_PATIENCE;
      waitsSince = Infinity;
    });
    created.connection.bind('message', () => {
      waitsSince = Infinity;
    });
    return (client = created);
  });

  return {
    subscribe(name: string): RealtimeChannel {
      const subscription = { name };
      subscriptions.add(subscription);
      keepChecking();
      // A browser can't load the client while it is offline.
      const connecting = connect().catch(() => untilReconnected().then(connect));
      const whenReady = (call: (connected: Pusher) => unknown) => {
        // When the client can't be loaded no events arrive, just as when the server is unreachable.
        connecting.then(call).catch(() => undefined);
      };
      const join = () =>
        whenReady((connected) => subscriptions.has(subscription) && connected.subscribe(name));
      const isSubscribed = () =>
        subscriptions.has(subscription) && client?.channel(name)?.subscribed === true;
      join();

      return {
        isSubscribed,
        bind: (event, listener) => whenReady((connected) => connected.channel(name)?.bind(event, listener)),
        unbind: (event, listener) =>
          whenReady((connected) => connected.channel(name)?.unbind(event, listener)),
        trigger(event, data) {
          if (isSubscribed()) client?.channel(name).trigger(event, data);
        },
        resubscribe: join,
        unsubscribe() {
          subscriptions.delete(subscription);
          if (subscriptions.size === 0) clearInterval(checks);
          whenReady((connected) => isWanted(name) || connected.unsubscribe(name));
        },
      };
    },

    /** Call this when the server has answered a request, since the socket may still be waiting for it. */
    hurry() {
      const isWaiting =
        client?.connection.state === 'connecting' || client?.connection.state === 'unavailable';
      if (!client || !isWaiting || Date.now() - waitsSince < patience) return;
      // On a slow network an attempt takes long by itself, and needs the time to succeed.
      patience *= 2;
      reconnect(client);
    },

    disconnect() {
      isClosed = true;
      clearInterval(checks);
      client?.disconnect();
    },
  };
};
