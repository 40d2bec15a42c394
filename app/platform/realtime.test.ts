import { createRealtimeConnection } from './realtime';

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
