/*
 * Checks the notification routes through a test client, first as a signed-in user and then as a
 * guest device. Each test makes its own client and builds up state step by step, so the order of
 * its requests matters.
 */
import { demoAccounts } from '../demo/accounts';
import { testClient } from '../testClient';

type Note = { id: number; headings: string; data: string; notification_status: { read: boolean } };

const base = 'api/system/push_web_notifications';

test('lets a user read and remove only their own notifications, idempotently', async () => {
  const { fetchJSON } = testClient();
  const as = demoAccounts.main;
  const list = async () => (await fetchJSON(`${base}/account/get_notifications`, { as })).body.data as Note[];
  const patch = (path: string, body: unknown) =>
    fetchJSON(`${base}/account/${path}`, { method: 'PATCH', body, as });
  // The main demo account is seeded with seven notifications, so there are three to take.
  const [first, second, third] = (await list()).map(({ id }) => id);

  await patch('read', { notification_ids: [first] });
  // The app may replay a request, so a repeat must do no harm. For the same reason `second` is
  // removed alone and then again in bulk.
  await patch('read', { notification_ids: [first] });
  await patch(`remove/${second}`, {});
  await patch('remove_bulked', { notification_ids: [second, third] });
  const rest = await list();
  expect(rest.find(({ id }) => id === first)?.notification_status).toEqual({ read: true });
  expect(rest.some(({ id }) => id === second || id === third)).toBe(false);
  // Headings arrive as a JSON string.
  expect(JSON.parse(rest[0]?.headings ?? '')).toHaveProperty('fr');
});

test('keeps a separate list for each guest device, and serves none to a device that has switched them off', async () => {
  const { fetchJSON } = testClient();
  const { data } = (
    await fetchJSON('api/system/clients/oauth', {
      method: 'POST',
      body: {
        oauth_client_id: 'ulvara-app',
        oauth_client_secret: 'ulvara-local-secret',
        client_name: 'Ulvara',
      },
    })
  ).body;
  const headers = { Authorization: data.access_token };
  const register = () =>
    fetchJSON('api/system/devices', {
      method: 'POST',
      body: { identifier: 'phone-1', device_type_id: 1 },
      headers,
    });
  const { id } = (await register()).body.data;
  // The identifier is taken by now, so registering it again is refused, and the search that
  // follows finds the id of the existing device.
  expect((await register()).body.errors.identifier[0].code).toBe('4221');
  expect(
    (await fetchJSON('api/system/devices?search=phone-1&searchFields=identifier', { headers })).body.data,
  ).toEqual([{ id }]);

  const list = async () =>
    (await fetchJSON(`${base}/devices/${id}/get_notifications`, { headers })).body.data as Note[];
  // Without an email, the notification goes to all guests.
  await fetchJSON('stand-in/notifications', {
    method: 'POST',
    body: {
      headings: { fr: 'Bonjour' },
      contents: { fr: '!' },
      data: { notification_type: 'item_news', item_id: 1201 },
    },
  });
  // The latest comes first, and the seeded guest notifications are hours or days old, so this is
  // the one just posted.
  const [newest] = await list();
  expect(JSON.parse(newest?.headings ?? '')).toEqual({ fr: 'Bonjour' });
  await fetchJSON(`${base}/devices/${id}/remove/${newest?.id}`, { method: 'PATCH', headers });
  expect((await list()).map((note) => note.id)).not.toContain(newest?.id);

  const as = demoAccounts.main;
  // Once the device belongs to the user, its switch also decides whether the account's list is
  // served.
  await fetchJSON(`api/system/devices/${id}/users/auth/associate`, { method: 'PATCH', as });
  // The result tells whether the guest's list and the account's list, in that order, have entries.
  const areListedAfter = async (change: string) => {
    await fetchJSON(`${base}/devices/${id}/${change}`, { method: 'PATCH', headers });
    const ofAccount = (await fetchJSON(`${base}/account/get_notifications`, { as })).body.data as Note[];
    return [await list(), ofAccount].map(({ length }) => length > 0);
  };
  // The provider switch leaves both lists alone. The system switch empties both, the account's
  // too, because none of its devices wants notifications then.
  expect(await areListedAfter('notifications_provider/unsubscribe')).toEqual([true, true]);
  expect(await areListedAfter('notifications_system/unsubscribe')).toEqual([false, false]);
  expect(await areListedAfter('notifications_system/subscribe')).toEqual([true, true]);
});
