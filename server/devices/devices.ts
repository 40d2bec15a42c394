/*
 * Registers devices, finds them by identifier, and links them to a player id or a user. Devices
 * live in one list of the world, which all the routes share. Creating, searching and changing the
 * player id ask for the app, while linking a user asks for a signed-in one.
 */
import { requireApp, signedInUser } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { invalidFields, notFound } from '../http/HttpError';
import { queryOf } from '../http/query';
import { readBody, textField } from '../http/readBody';
import { slice } from '../world/World';

export type Device = {
  id: number;
  identifier: string;
  device_type_id: number;
  player_id: string | null;
  user_id: string | null;
  subscriptions: Record<string, boolean>;
};

export const devices = slice<Device[]>('devices', () => []);

/**
 * Compares ids as text, so '7' finds device 7 but '07' finds nothing and ends in the not-found
 * error.
 */
export const deviceOf = (c: Context): Device => {
  const device = devices(c.var.world).find(({ id }) => String(id) === c.req.param('id'));
  if (!device) throw notFound('This device is not known.');
  return device;
};

export const deviceRoutes = router()
  .post('/system/devices', async (c) => {
    requireApp(c);
    const body = await readBody(c);
    const identifier = textField(body, 'identifier');
    const known = devices(c.var.world);
    if (!identifier) throw invalidFields({ identifier: ['An identifier is needed.'] });
    if (known.some((device) => device.identifier === identifier)) {
      throw invalidFields({ identifier: [{ description: 'This device is known.', code: '4221' }] });
    }
    // The id is one above the highest so far: 1, 2 and 5 lead to 6, and the 0 makes an empty list
    // start at 1. A missing device_type_id becomes NaN and so counts as 1.
    const device: Device = {
      id: Math.max(0, ...known.map(({ id }) => id)) + 1,
      identifier,
      device_type_id: Number(body.device_type_id) === 0 ? 0 : 1,
      player_id: textField(body, 'player_id') || null,
      user_id: null,
      subscriptions: {},
    };
    known.push(device);
    return c.json({ data: { id: device.id } }, 201);
  })
  .get('/system/devices', (c) => {
    requireApp(c);
    const identifier = queryOf(c).get('search');
    const found = devices(c.var.world).filter((device) => device.identifier === identifier);
    return c.json({ data: found.map(({ id }) => ({ id })) });
  })
  .put('/system/devices/:id', async (c) => {
    requireApp(c);
    const device = deviceOf(c);
    const body = await readBody(c);
    // An absent player_id leaves the stored one alone, while an empty one clears it to null.
    if ('player_id' in body) device.player_id = textField(body, 'player_id') || null;
    return c.json({ data: { id: device.id } });
  })
  .patch('/system/devices/:id/users/auth/:change{associate|dissociate}', (c) => {
    const user = signedInUser(c);
    deviceOf(c).user_id = c.req.param('change') === 'associate' ? user.id : null;
    return c.json({ data: {} });
  });
