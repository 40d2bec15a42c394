import type { WebSocket } from 'ws';

import type { World } from '../world/World';
import { isSigned } from './signature';

type Member = { user_id: string; user_info: unknown };
type Frame = { event?: unknown; channel?: unknown; data?: unknown };

/** In seconds: a client pings after this much silence. */
const ACTIVITY_TIMEOUT = 120;

const parseFrame = (text: string): Frame => {
  try {
    return { ...JSON.parse(text) };
  } catch {
    return {};
  }
};

/** Anybody can send anything, and only texts make sense in these fields. */
const textsIn = (data: unknown) => {
  const fields: [string, unknown][] = Object.entries({ ...(data as object) });
  const texts = fields.filter((field): field is [string, string] => typeof field[1] === 'string');
  return Object.fromEntries(texts) as Partial<Record<string, string>>;
};

/** The protocol carries a server's data as JSON text inside the JSON frame. */
const send = (socket: WebSocket, event: string, data: unknown, channel?: string, user_id?: string) =>
  socket.send(JSON.stringify({ event, channel, data: JSON.stringify(data), user_id }));

/** Speaks version 7 of the Pusher protocol, for private and presence channels with client events. */
class RealtimeHub {
  /** Only the subscribers of a presence channel have a member record. */
  private readonly channels = new Map<string, Map<WebSocket, Member | undefined>>();
  private connectionCount = 0;

  accept(socket: WebSocket) {
    const socketID = `${process.pid}.${++this.connectionCount}`;
    socket.on('message', (text) => {
      // An uncaught error would end the server for everybody.
      try {
        this.receive(socket, socketID, parseFrame(String(text)));
      } catch (error) {
        console.error('A message closed its socket:', error);
        socket.terminate();
      }
    });
    socket.on('error', () => socket.terminate());
    socket.on('close', () => this.channels.forEach((_, channel) => this.unsubscribe(socket, channel)));
    send(socket, 'pusher:connection_established', {
      socket_id: socketID,
      activity_timeout: ACTIVITY_TIMEOUT,
    });
  }

  publish(channel: string, event: string, data: unknown) {
    for (const socket of this.channels.get(channel)?.keys() ?? []) send(socket, event, data, channel);
  }

  hasMember(channel: string, userID: string) {
    return this.membersOf(channel).has(userID);
  }

  private receive(socket: WebSocket, socketID: string, { event, channel, data }: Frame) {
    if (event === 'pusher:ping') send(socket, 'pusher:pong', {});
    else if (event === 'pusher:subscribe') this.subscribe(socket, socketID, textsIn(data));
    else if (event === 'pusher:unsubscribe') this.unsubscribe(socket, textsIn(data).channel ?? '');
    else if (typeof event === 'string' && event.startsWith('client-') && typeof channel === 'string') {
      this.relay(socket, event, channel, data);
    }
  }

  /** Passes a client event on to the others. On a presence channel they learn whose it is. */
  private relay(sender: WebSocket, event: string, channel: string, data: unknown) {
    const subscribers = this.channels.get(channel);
    if (!subscribers?.has(sender)) return;
    for (const socket of subscribers.keys())
      if (socket !== sender) send(socket, event, data, channel, subscribers.get(sender)?.user_id);
  }

  private subscribe(socket: WebSocket, socketID: string, request: ReturnType<typeof textsIn>) {
    const { channel = '', auth = '' } = request;
    const channelData = channel.startsWith('presence-') ? (request.channel_data ?? '') : undefined;
    if (!isSigned(auth, socketID, channel, channelData)) {
      send(socket, 'pusher:error', { code: 4009, message: 'The subscription is not authorised.' });
      return;
    }

    const member: Member | undefined = channelData && JSON.parse(channelData);
    if (member && !this.hasMember(channel, member.user_id))
      this.publish(channel, 'pusher_internal:member_added', member);
    this.channels.set(channel, (this.channels.get(channel) ?? new Map()).set(socket, member));

    const members = this.membersOf(channel);
    const presence = { ids: [...members.keys()], hash: Object.fromEntries(members), count: members.size };
    send(socket, 'pusher_internal:subscription_succeeded', member ? { presence } : {}, channel);
  }

  private unsubscribe(socket: WebSocket, channel: string) {
    const subscribers = this.channels.get(channel);
    const member = subscribers?.get(socket);
    subscribers?.delete(socket);
    if (subscribers?.size === 0) this.channels.delete(channel);
    // A user with two devices stays a member until both have left.
    if (member && !this.hasMember(channel, member.user_id))
      this.publish(channel, 'pusher_internal:member_removed', { user_id: member.user_id });
  }

  private membersOf(channel: string) {
    const members = [...(this.channels.get(channel)?.values() ?? [])].flatMap((member) => member ?? []);
    return new Map(members.map(({ user_id, user_info }) => [user_id, user_info]));
  }
}

const hubs = new WeakMap<World, RealtimeHub>();

/** The hub is no slice of the world, because its sockets stay open when the demo data are reset. */
export const hubOf = (world: World) => {
  const hub = hubs.get(world) ?? new RealtimeHub();
  hubs.set(world, hub);
  return hub;
};
