/*
 * Lets tests steer a running world over HTTP: its clock, tokens, faults, item statuses and
 * notifications, and read its mails. A guard runs ahead of the handlers, which then act on the
 * world in the request's context.
 */
import { findAccountByEmail } from '../accounts/accounts';
import { mails } from '../accounts/passwordRoutes';
import { expireAccessTokens } from '../accounts/tokens';
import { itemStatuses } from '../catalogue/Item';
import { allItems, changeItem } from '../catalogue/items';
import { feature } from '../http/Context';
import { type Body, readBody, textField } from '../http/readBody';
import { invalidFields, notFound, Refusal } from '../http/Refusal';
import { type NotificationTexts, SIGNED_OUT } from '../notifications/Notification';
import { notify } from '../notifications/notifications';
import { addFault, clearFaults } from './faults';

/**
 * Empty text means that no time was given and yields undefined. Text that doesn't parse, such as
 * "soon", is refused, so an invalid Date never reaches the world.
 */
const timeField = (body: Body): Date | undefined => {
  const text = textField(body, 'now');
  const time = new Date(text);
  if (text && Number.isNaN(time.getTime())) throw invalidFields({ now: ['Not a date.'] });
  return text ? time : undefined;
};

const LOCAL = /^(::1|(::ffff:)?127\.)/;

/**
 * Switches for tests and for those who develop. They open every account, so only this machine may use them: the
 * server itself also answers phones of the same network.
 */
export const switches = feature()
  .use(async (c, next) => {
    const address = c.env?.incoming?.socket.remoteAddress;
    if (address && !LOCAL.test(address)) throw new Refusal(403, { description: 'Only from this machine.' });
    await next();
  })
  .post('/reset', async (c) => {
    // The time is parsed before anything is cleared, so a malformed date leaves both the faults
    // and the world as they were.
    const now = timeField(await readBody(c));
    clearFaults(c.var.world);
    c.var.world.reset(now);
    return c.json({ data: {} });
  })
  .post('/clock', async (c) => {
    c.var.world.setClock(timeField(await readBody(c)));
    return c.json({ data: {} });
  })
  .post('/expire-tokens', (c) => {
    expireAccessTokens(c.var.world);
    return c.json({ data: {} });
  })
  .post('/faults', async (c) => {
    addFault(c.var.world, await readBody(c));
    return c.json({ data: {} });
  })
  .post('/items/:id/status', async (c) => {
    const item = allItems(c.var.world).find(({ id }) => String(id) === c.req.param('id'));
    if (!item) throw notFound();
    const wanted = textField(await readBody(c), 'status');
    // Looking the text up in the known statuses also narrows its type from string to a status,
    // which a cast would do without checking.
    const status = itemStatuses.find((known) => known === wanted);
    if (!status) throw invalidFields({ status: [`One of ${itemStatuses.join(', ')}.`] });
    changeItem(c.var.world, item, { status });
    return c.json({ data: {} });
  })
  .post('/notifications', async (c) => {
    const body = await readBody(c);
    const email = textField(body, 'email');
    // Without an e-mail address the notification goes to the signed-out receiver. An address
    // without an account gives undefined and so a 404.
    const receiver = email ? findAccountByEmail(c.var.world, email)?.id : SIGNED_OUT;
    if (!receiver) throw notFound();
    const { id } = notify(c.var.world, {
      receiver,
      headings: body.headings as NotificationTexts,
      contents: body.contents as NotificationTexts,
      data: body.data as { notification_type: string; item_id: string | number },
    });
    return c.json({ data: { id } });
  })
  .get('/mails', (c) => c.json({ data: mails(c.var.world) }));
