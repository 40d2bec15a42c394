/*
 * Serves notification lists to users and guests, and records what they have read or removed. The
 * same four routes are mounted twice, each time with a function that resolves the request to a
 * reader. The reader's `receiver` selects the notifications, and the `id` is what goes into
 * `read_by` and `removed_by`. Removing only adds an id, so a guest notification stays visible to
 * the other devices.
 */
import { requireApp, signedInUser } from '../accounts/viewer';
import { type Device, deviceOf, devices } from '../devices/devices';
import { type Context, router } from '../http/Context';
import { jsonWithETag } from '../http/jsonWithETag';
import { readBody } from '../http/readBody';
import { imageURL } from '../images/imageURL';
import { SIGNED_OUT } from './Notification';
import { notifications } from './notifications';

/** The reader is the signed-in user or, for a guest, the device. */
type Reader = { id: string; receiver: string; isSubscribed: boolean };

/**
 * A switch that was never set counts as on; only an explicit false turns it off.
 */
const wantsNotifications = ({ subscriptions }: Device) => subscriptions.notifications_system !== false;

/**
 * Texts and data are sent as JSON strings, which the client has to parse.
 */
const listFor = (c: Context, { id, receiver, isSubscribed }: Reader) => {
  // An unsubscribed reader gets an empty list, not an error. The filter makes a new array, so
  // sorting leaves the stored order alone.
  const data = (isSubscribed ? notifications(c.var.world) : [])
    .filter((notification) => notification.receiver === receiver && !notification.removed_by.includes(id))
    .sort((a, b) => b.created_at.localeCompare(a.created_at))
    .map(({ data: { imagePath, ...content }, ...notification }) => ({
      id: notification.id,
      headings: JSON.stringify(notification.headings),
      contents: JSON.stringify(notification.contents),
      data: JSON.stringify({ ...content, thumb_url: imagePath && imageURL(c, imagePath) }),
      notification_status: { read: notification.read_by.includes(id) },
      created_at: notification.created_at,
    }));
  return jsonWithETag(c, { data });
};

/** These routes are idempotent, because the app replays them after being offline. */
const mark = (c: Context, reader: Reader, as: 'read_by' | 'removed_by', ids: unknown) => {
  // A single id and a list are both accepted, and "3" matches id 3. A missing value becomes NaN,
  // which matches no notification.
  const marked = new Set(Array.isArray(ids) ? ids.map(Number) : [Number(ids)]);
  for (const notification of notifications(c.var.world)) {
    // Ids of another receiver's notifications are skipped without an error.
    const matches = marked.has(notification.id) && notification.receiver === reader.receiver;
    if (matches && !notification[as].includes(reader.id)) notification[as].push(reader.id);
  }
  return c.json({ data: {} });
};

const account = (c: Context): Reader => {
  const { id } = signedInUser(c);
  // The request doesn't name its device, so the list is served as long as one of the user's devices wants it.
  const own = devices(c.var.world).filter(({ user_id }) => user_id === id);
  // A user without devices has no switch to turn off, so the list is served.
  return { id, receiver: id, isSubscribed: own.length === 0 || own.some(wantsNotifications) };
};

const device = (c: Context): Reader => {
  requireApp(c);
  const found = deviceOf(c);
  // All guests share one receiver, so the device id keeps their marks apart.
  return { id: `device-${found.id}`, receiver: SIGNED_OUT, isSubscribed: wantsNotifications(found) };
};

const notificationsOf = (reader: (c: Context) => Reader) =>
  router()
    .get('/get_notifications', (c) => listFor(c, reader(c)))
    .patch('/read', async (c) => mark(c, reader(c), 'read_by', (await readBody(c)).notification_ids))
    .patch('/remove/:notification', (c) => mark(c, reader(c), 'removed_by', c.req.param('notification')))
    .patch('/remove_bulked', async (c) =>
      mark(c, reader(c), 'removed_by', (await readBody(c)).notification_ids),
    );

export const notificationRoutes = router()
  .route('/system/push_web_notifications/account', notificationsOf(account))
  .route('/system/push_web_notifications/devices/:id', notificationsOf(device))
  .patch(
    '/system/push_web_notifications/devices/:id/:kind{notifications_system|notifications_provider}/:change{subscribe|unsubscribe}',
    (c) => {
      requireApp(c);
      // Both kinds are stored, but only `notifications_system` affects the lists above.
      deviceOf(c).subscriptions[c.req.param('kind')] = c.req.param('change') === 'subscribe';
      return c.json({ data: {} });
    },
  );
