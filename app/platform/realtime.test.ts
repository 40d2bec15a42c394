/*
 * Drives the realtime connection against a fake `WebSocket`, so the tests decide when a socket
 * opens, answers or closes. `recordSockets` switches to fake timers and collects the sockets that
 * the client creates, and `accept` and `receive` then play the server through the handlers set on
 * them. The number of collected sockets shows whether a reconnect has happened.
 */
import { createRealtimeConnection, DISCONNECTED, type RealtimeOptions } from './realtime';

// Metro resolves the package to this build on phones.
jest.mock('pusher-js', () => jest.requireActual('pusher-js/react-native'));

test('the first subscription connects a phone to the server', async () => {
  const address = new Promise((resolve) => {
    Object.assign(globalThis, {
      WebSocket: class {
        constructor(url: string) {
          resolve(url);
        }
        close() {}
      },
    });
  });
  const connection = createRealtimeConnection({
    key: 'key',
    cluster: 'eu',
    host: 'phone.test',
    port: 4000,
    isSecure: false,
    authorize: async () => ({ auth: '' }),
  });
  connection.subscribe('private-messages.7');
  expect(await address).toMatch(/^ws:\/\/phone\.test:4000\/app\/key\?/);
  connection.disconnect();
});

type Socket = { onopen(): void; onmessage(frame: { data: string }): void; onclose(event: object): void };

/**
 * The protocol sends `data` as a JSON string inside the JSON frame.
 */
const receive = (socket: Socket | undefined, event: string, data = '{}') =>
  socket?.onmessage({ data: JSON.stringify({ event, data }) });

const accept = (socket: Socket | undefined, id: number) => {
  socket?.onopen();
  const data = JSON.stringify({ socket_id: `1.${id}`, activity_timeout: 120 });
  receive(socket, 'pusher:connection_established', data);
};

const recordSockets = () => {
  jest.useFakeTimers();
  const sockets: Socket[] = [];
  Object.assign(globalThis, {
    WebSocket: class {
      constructor() {
        sockets.push(this as unknown as Socket);
      }
      send() {}
      close() {}
    },
  });
  return sockets;
};

const connectTo = (authorize: RealtimeOptions['authorize']) =>
  createRealtimeConnection({ key: 'key', cluster: 'eu', host: 'phone.test', isSecure: false, authorize });

test('an answer of the server ends the wait for the next try, but never a try that has just begun', async () => {
  const sockets = recordSockets();
  const connection = connectTo(async () => ({ auth: '' }));
  connection.subscribe('private-messages.7');
  const countNewOnes = async () => {
    const { length } = sockets;
    connection.hurry();
    // Lets pending promises and due timers run, so that a new socket is counted.
    await jest.advanceTimersByTimeAsync(0);
    return sockets.length - length;
  };
  await jest.advanceTimersByTimeAsync(100);
  expect(await countNewOnes()).toBe(0);
  await jest.advanceTimersByTimeAsync(3000);
  // After 3100 ms the patience of 1000 ms is used up. The reconnect restarts the wait and doubles
  // the patience, so the second call does nothing. The periodic check at 5000 ms hasn't run yet.
  expect([await countNewOnes(), await countNewOnes()]).toEqual([1, 0]);
  connection.disconnect();
});

test('while a channel is in use, only a socket that has failed or gone silent is replaced', async () => {
  const sockets = recordSockets();
  const connection = connectTo(() => new Promise(() => undefined));
  const channel = connection.subscribe('private-messages.7');
  const countAfter = async (seconds: number, isAlive = false) => {
    for (let second = 0; second < seconds; second++) {
      if (isAlive) receive(sockets.at(-1), 'pusher:pong');
      await jest.advanceTimersByTimeAsync(1000);
    }
    return sockets.length;
  };

  // The checks at 5 and 10 seconds find less than 15 seconds of silence.
  expect(await countAfter(14)).toBe(1);
  accept(sockets[0], 1);
  expect(await countAfter(60, true)).toBe(1);
  // The silence counts from the first unanswered ping, at 75 seconds. The check at 80 finds 5
  // seconds, and the one at 90 finds 15 and reconnects.
  expect(await countAfter(10)).toBe(1);
  expect(await countAfter(10)).toBe(2);
  // This attempt has failed, so the check at 95 seconds replaces it without waiting for 15 seconds
  // of silence.
  sockets[1]?.onclose({ code: 1006 });
  expect(await countAfter(5)).toBe(3);
  // The last subscriber leaves, which stops the checks.
  channel.unsubscribe();
  sockets[2]?.onclose({ code: 1006 });
  expect(await countAfter(5)).toBe(3);
  connection.disconnect();
});

test('a reconnect is told to the channels in use, and does not join one that was left during its authorisation', async () => {
  const sockets = recordSockets();
  const establish = async () => {
    await jest.advanceTimersByTimeAsync(1000);
    accept(sockets.at(-1), sockets.length);
  };
  const asked: string[] = [];
  // The promise never settles, so each channel stays in the middle of its authorisation.
  const connection = connectTo((socketID, name) => new Promise(() => asked.push(`${socketID} ${name}`)));

  const left = ['private-left', 'private-shared'].map((name) => connection.subscribe(name));
  const onLoss = jest.fn();
  connection.subscribe('private-shared').bind(DISCONNECTED, onLoss);
  await establish();
  // `private-shared` still has its second subscriber, so only `private-left` is no longer wanted.
  left.forEach((channel) => channel.unsubscribe());
  await jest.advanceTimersByTimeAsync(0);
  // Codes from 4200 to 4299 ask the client to reconnect at once.
  sockets.at(-1)?.onclose({ code: 4200 });
  await establish();

  expect(asked).toEqual(['1.1 private-left', '1.1 private-shared', '1.2 private-shared']);
  expect(onLoss).toHaveBeenCalledTimes(1);
  connection.disconnect();
});
