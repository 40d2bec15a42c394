/*
 * Tests the matches, chats, notifications and channels from the outside, mostly through requests
 * made as one of three demo accounts. Two tests also reach into the world's realtime hub, one to
 * attach a fake socket and one to watch what is published. The last starts a real server and
 * connects real sockets, because it is about which connection may join a channel. Within a test
 * the steps build on each other, so their order matters.
 */
import { EventEmitter, once } from 'node:events';
import { WebSocket } from 'ws';

import { accountID } from '../accounts/demo/people';
import { demoAccounts } from '../demo/accounts';
import { startServer } from '../index';
import { hubOf } from '../realtime/RealtimeHub';
import { ServerControl } from '../ServerControl';
import { testClient } from '../testClient';
import { inboxChannel } from './chats';

const { main, friend, newcomer } = demoAccounts;
const to = (email: string) => ({ receiver_user_id: accountID(email) });

/**
 * Takes the request as one string: 'GET pairvo/chats' is split at the space into the method and a
 * path under 'api/'. The first argument is the e-mail address of the account that calls.
 */
const callerOf =
  (fetchJSON: ReturnType<typeof testClient>['fetchJSON']) => (as: string, request: string, body?: object) => {
    const [method, path] = request.split(' ');
    return fetchJSON(`api/${path}`, { as, method, body });
  };

const client = () => callerOf(testClient().fetchJSON);

test('only the receiver answers a request, only matches write, and only the blocker lifts a block', async () => {
  const call = client();
  // Tried again after each change of the match, to see whether writing is allowed at that point.
  const write = async () =>
    (await call(newcomer, 'POST pairvo/messages', { ...to(main), message: 'Bonjour' })).status;
  const { id } = (await call(newcomer, 'POST pairvo/requests', to(main))).body;
  const accept = async (as: string) =>
    (await call(as, `PUT pairvo/requests/${id}`, { status: 'matched' })).status;

  expect(await write()).toBe(403);
  // The requester may not answer their own request, a stranger doesn't find it, and the receiver
  // succeeds. The receiver has to come last, because an accepted request can't be answered again.
  expect([await accept(newcomer), await accept(friend), await accept(main)]).toEqual([403, 404, 200]);
  // The match is no longer pending, so taking the request back fails; the message after it shows
  // that the match is still there.
  expect((await call(newcomer, `DELETE pairvo/requests/${id}?status=pending`)).status).toBe(403);
  expect(await write()).toBe(201);

  expect((await call(main, 'PUT pairvo/requests/block', to(newcomer))).body.chat.status).toBe(id);
  expect(await write()).toBe(403);
  // The blocked user is a member of the match but isn't in `blocked_by`.
  expect((await call(newcomer, 'DELETE pairvo/requests/unblock', to(main))).status).toBe(403);
  // "Unmatch" comes here too, from a screen that doesn't know of the block yet.
  for (const as of [newcomer, main])
    expect((await call(as, `DELETE pairvo/requests/${id}`)).status).toBe(403);
  expect((await call(newcomer, 'POST pairvo/requests', to(main))).status).toBe(403);

  // This was the only block, so the match is gone now. The chat outlives it, but can only be read.
  await call(main, 'DELETE pairvo/requests/unblock', to(newcomer));
  expect((await call(newcomer, 'GET pairvo/chats')).body.data).toMatchObject([{ status: 'readonly' }]);
});

test('a third person can neither read nor delete messages, not even through a public list', async () => {
  const call = client();
  for (const request of [
    'GET pairvo/messages?chat_id=1',
    'DELETE pairvo/messages/1',
    'DELETE pairvo/chats/1?clear=true',
  ])
    expect((await call(newcomer, request)).status).toBe(404);
  // Taking part in the chat isn't enough here: message 1 was written by the partner, so main can't
  // delete it for both sides.
  expect((await call(main, 'DELETE pairvo/messages/1?two_way=true')).status).toBe(403);

  const publicMatches = async (as: string): Promise<{ chat?: { id: number } }[]> =>
    (await call(as, `GET pairvo/profile/matches?user_id=${accountID(main)}`)).body.data;
  // The newcomer gets an empty list. The friend gets the matches, but a chat only with the one
  // that is their own; records without a chat are dropped before the comparison.
  expect(await publicMatches(newcomer)).toEqual([]);
  expect((await publicMatches(friend)).flatMap(({ chat }) => chat?.id ?? [])).toEqual([1]);
});

test('a chat has one notification, and none while it is open', async () => {
  const { world, fetchJSON } = testClient();
  const call = callerOf(fetchJSON);
  // Stands for a connection: the test emits 'message' and 'close' as a client would cause them,
  // and the mock keeps what the server sends.
  const socket = Object.assign(new EventEmitter(), { send: jest.fn() });
  hubOf(world).accept(socket as unknown as WebSocket);
  // The data of a frame is itself JSON in a string, so it has to be parsed twice.
  const socket_id: string = JSON.parse(JSON.parse(socket.send.mock.lastCall[0]).data).socket_id;
  const write = (message: string) => call(main, 'POST pairvo/messages', { ...to(friend), message });
  const inbox = async () =>
    (await call(friend, 'GET system/push_web_notifications/account/get_notifications')).body.data;

  await write('un');
  await write('deux');
  // The heartbeat alone doesn't make the chat open; the user must also be a member of its presence
  // channel, which the signed subscription below brings about.
  await call(friend, 'GET account/heartbeat?chat_id=1');
  const channel = 'presence-chat.1';
  const body = { socket_id, channel_name: channel };
  const signed = await fetchJSON('broadcasting/auth', { as: friend, method: 'POST', body });
  socket.emit('message', JSON.stringify({ event: 'pusher:subscribe', data: { channel, ...signed.body } }));
  await write('trois');
  // The third message left no notification, so the one for 'deux' is still there. The array also
  // has to match in length, which proves that 'un' was withdrawn.
  expect(await inbox()).toMatchObject([{ contents: expect.stringContaining('deux') }]);
  // The close ends the membership while the heartbeat could still count, so the next message
  // notifies again and replaces 'deux'.
  socket.emit('close');
  await write('quatre');
  expect(await inbox()).toMatchObject([{ contents: expect.stringContaining('quatre') }]);
});

test('a request that was taken back or answered is no longer in the inbox', async () => {
  const call = client();
  const inbox = async () =>
    JSON.stringify((await call(main, 'GET system/push_web_notifications/account/get_notifications')).body);
  // In the first round the requester takes the request back, in the second the receiver rejects
  // it. The second request can be made because the first was deleted.
  for (const [as, ending] of [
    [newcomer, 'DELETE'],
    [main, 'PUT'],
  ] as const) {
    const { id } = (await call(newcomer, 'POST pairvo/requests', to(main))).body;
    // Checked before the ending too; otherwise the test would also pass if no notification had
    // ever come.
    expect(await inbox()).toContain('Noé aimerait vous rencontrer');
    await call(as, `${ending} pairvo/requests/${id}`, { status: 'rejected' });
    expect(await inbox()).not.toContain('Noé aimerait vous rencontrer');
  }
});

test('the others learn at once that an account has ended', async () => {
  const { world, fetchJSON } = testClient();
  const call = callerOf(fetchJSON);
  // The spy still calls the real method, and has to be in place before the account is deleted.
  const publish = jest.spyOn(hubOf(world), 'publish');
  await call(friend, 'DELETE account/user');
  const chat = expect.objectContaining({ id: 1, receiver: {} });
  expect(publish).toHaveBeenCalledWith(inboxChannel(accountID(main)), 'new-pairvo-chat', { chat });
  // The app keeps what a record leaves out.
  const { my_matches } = (await call(main, 'GET pairvo/profile?types=my_matches')).body;
  // The ended account has to come as an explicit null, not as a missing field.
  expect(my_matches.data).toContainEqual(expect.objectContaining({ chat, requesterUser: null }));
});

test('a channel takes only the socket that its own user has had signed', async () => {
  // Port 0 lets the system pick a free one, so the test can't collide with another server.
  const { url, close } = await startServer({ port: 0, fresh: true });
  const connect = async () => {
    const socket = new WebSocket(`${url.replace('http://localhost', 'ws://127.0.0.1')}/app/ulvara`);
    // Hears only messages that arrive after the call. That is enough because each frame sent is
    // followed at once by waiting for its answer.
    const next = async () => JSON.parse(String((await once(socket, 'message'))[0]));
    const id: string = JSON.parse((await next()).data).socket_id;
    const subscribe = async (data: object) => {
      socket.send(JSON.stringify({ event: 'pusher:subscribe', data }));
      return (await next()).event;
    };
    return { id, subscribe };
  };
  const authorize = async (email: string, socket_id: string, channel_name: string) =>
    fetch(`${url}/broadcasting/auth`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${(await new ServerControl(url).getToken(email)).access_token}` },
      body: new URLSearchParams({ socket_id, channel_name }),
    });

  try {
    // Covers both kinds of channel: the inbox of one user and the presence channel of a chat.
    for (const channel of [`private-messages.${accountID(main)}`, 'presence-chat.1']) {
      const [own, intruder] = [await connect(), await connect()];
      expect((await authorize(newcomer, intruder.id, channel)).status).toBe(403);
      const signed = { channel, ...((await (await authorize(main, own.id, channel)).json()) as object) };
      // The signature is genuine but was made for the other connection's socket ID, so it is worth
      // nothing here.
      expect(await intruder.subscribe(signed)).toBe('pusher:error');
      // A channel that is no string, and that would throw if it were turned into one, has to be
      // answered with an error as well.
      expect(await intruder.subscribe({ channel: { toString: 1 } })).toBe('pusher:error');
      // The same data works on the socket it was signed for, so the refusal above was due to the
      // connection and not to a bad signature.
      expect(await own.subscribe(signed)).toBe('pusher_internal:subscription_succeeded');
    }
  } finally {
    // Also runs when an expectation fails, so that the server doesn't stay open.
    await close();
  }
});
