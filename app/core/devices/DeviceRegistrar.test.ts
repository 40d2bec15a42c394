import { ApiClient } from '../http/ApiClient';
import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import { type CurrentDevice, CurrentDeviceStorage } from './CurrentDeviceStorage';
import { DeviceAssociation } from './DeviceAssociation';
import { DeviceRegistrar } from './DeviceRegistrar';
import { DevicesAPI } from './DevicesAPI';

const mockNotify = jest.fn();
jest.mock('../reporting/errorReportingClient', () => ({
  errorReportingClient: { notify: (...report: unknown[]) => mockNotify(...report) },
}));

const known = { errors: { identifier: [{ description: 'Known', code: '4221' }] } };

/** Sets up a device with the given storage, and a server that registers it under id 8. */
const setUp = (stored: CurrentDevice | string | null, refuseWith?: [status: number, body: object]) => {
  let text = typeof stored === 'string' ? stored : stored && JSON.stringify(stored);
  const storage = new CurrentDeviceStorage({
    getItem: async () => text,
    setItem: async (_, written) => void (text = written),
  });
  const sent: string[] = [];
  const api = new ApiClient(async (url, { method, body }) => {
    sent.push([method, url.replace(/^.*\/devices/, ''), body].filter(Boolean).join(' '));
    if (method === 'POST' && refuseWith) {
      return new Response(JSON.stringify(refuseWith[1]), { status: refuseWith[0] });
    }
    return new Response(JSON.stringify({ data: method === 'GET' ? [{ id: 8 }] : { id: 8 } }));
  });
  const phone = { getUniqueId: async () => 'abc', systemName: 'iOS' };
  const registrar = new DeviceRegistrar(new DevicesAPI(api), storage, phone);
  return { registrar, api, storage, sent, stored: () => JSON.parse(text ?? 'null') };
};

beforeEach(() => mockNotify.mockClear());

const registration = 'POST {"identifier":"abc","device_type_id":0,"player_id":"p"}';

test.each<[string, 'create' | 'updateOrCreate', CurrentDevice | string | null, string | undefined, string[]]>(
  [
    ['registers a new device', 'create', null, 'p', [registration]],
    [
      'registers it without a player id',
      'create',
      null,
      undefined,
      ['POST {"identifier":"abc","device_type_id":0}'],
    ],
    ['registers again when storage is unreadable', 'create', 'no JSON', 'p', [registration]],
    ['sends a new player id', 'create', { deviceID: 8, playerID: 'old' }, 'p', ['PUT /8 {"player_id":"p"}']],
    ['sends no request when nothing has changed', 'create', { deviceID: 8, playerID: 'p' }, 'p', []],
    [
      'sends even a known player id',
      'updateOrCreate',
      { deviceID: 8, playerID: 'p' },
      'p',
      ['PUT /8 {"player_id":"p"}'],
    ],
    ['registers a device that is not stored yet', 'updateOrCreate', null, 'p', [registration]],
  ],
)('%s', async (_, operation, before, playerID, requests) => {
  const { registrar, sent, stored } = setUp(before);
  const device = { deviceID: 8, ...(playerID && { playerID }) };
  expect(await registrar[operation](playerID)).toEqual(device);
  expect(sent).toEqual(requests);
  expect(stored()).toEqual(device);
});

test('finds its registration after a reinstall, and sends its new player id', async () => {
  const { registrar, sent, stored } = setUp(null, [422, known]);
  await registrar.create('p');
  expect(sent).toEqual([registration, 'GET ?search=abc&searchFields=identifier', 'PUT /8 {"player_id":"p"}']);
  expect(stored()).toEqual({ deviceID: 8, playerID: 'p' });
  expect(mockNotify).not.toHaveBeenCalled();
});

test('reports any other error response, and stores nothing', async () => {
  const { registrar, stored } = setUp(null, [500, { message: 'Broken' }]);
  await expect(registrar.create('p')).rejects.toHaveProperty('status', 500);
  expect(stored()).toBeNull();
  const report = { context: '', addMetadata: jest.fn() };
  const [error, fill] = mockNotify.mock.calls[0];
  fill(report);
  expect(error.message).toBe("Can't create device in the WS");
  expect(report.context).toBe('Notifications Device Registration Error');
  expect(report.addMetadata).toHaveBeenCalledWith('data', {
    type: "Can't create device in the WS",
    content: { message: 'Broken' },
    identifier: 'abc',
    device_type: 0,
    player_id: 'p',
  });
});

test('associates and dissociates the signed-in user once the device is registered', async () => {
  const { api, storage, sent } = setUp({ deviceID: 8 });
  const association = new DeviceAssociation(api, storage);
  expect(await association.associate()).toBe(8);
  expect(await association.dissociate()).toBe(8);
  expect(sent).toEqual(['PATCH /8/users/auth/associate', 'PATCH /8/users/auth/dissociate']);
  const unregistered = setUp(null);
  await expect(new DeviceAssociation(unregistered.api, unregistered.storage).associate()).rejects.toThrow(
    'There is not a current device player ID set!',
  );
});

test('sends the app token without "Bearer"', async () => {
  const send = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"data":[]}'));
  await DevicesAPI.forApiWithToken({ access_token: 'app' }).get('abc');
  expect(new Headers(send.mock.calls[0]?.[1]?.headers).get('Authorization')).toBe('app');
  expect(AuthenticatedApiClient.default().authorization).toBeUndefined();
});
