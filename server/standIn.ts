import { setTimeout as wait } from 'node:timers/promises';

import { expireAccessTokens } from './accounts/tokens';
import { mails } from './accounts/passwordRoutes';
import type { ItemStatus } from './catalogue/Item';
import { allItems, changeItem } from './catalogue/items';
import type { Context } from './http/Context';
import { feature } from './http/Context';
import { readBody, textField } from './http/readBody';
import { notFound, Refusal } from './http/Refusal';
import type { World } from './World';
import { findAccountByEmail } from './accounts/accounts';
import type { NotificationTexts } from './notifications/Notification';
import { SIGNED_OUT } from './notifications/Notification';
import { notify } from './notifications/notifications';

/** What the next matching request gets instead of, or before, its answer. */
type Fault = {
  method?: string;
  /** A part of the address, its query included. */
  path?: string;
  status?: number;
  /** The body as text, so that it can be broken. Without one, the API's own error body is sent. */
  body?: string;
  /** Milliseconds to wait first. */
  delay?: number;
  /** Closes the connection without an answer. */
  drop?: boolean;
  /** How many requests it meets; one when left out. */
  times?: number;
};

const faults = new WeakMap<World, Fault[]>();

const takeFault = (c: Context): Fault | undefined => {
  const waiting = faults.get(c.var.world) ?? [];
  const fault = waiting.find(
    ({ method, path = '' }) => (!method || method === c.req.method) && c.req.url.includes(path),
  );
  if (!fault) return undefined;
  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) waiting.splice(waiting.indexOf(fault), 1);
  return fault;
};

/** Answers for the API when a test has asked for a fault. */
export const faultyAnswer = async (c: Context): Promise<Response | undefined> => {
  const fault = c.req.method === 'OPTIONS' ? undefined : takeFault(c);
  if (!fault) return undefined;
  if (fault.delay) await wait(fault.delay);
  if (fault.drop) {
    c.env.incoming?.socket.destroy();
    return c.body(null, 500);
  }
  if (fault.status === undefined && fault.body === undefined) return undefined;
  const status = fault.status ?? 200;
  const description = 'A test asked for this.';
  return new Response(fault.body ?? JSON.stringify({ status, description, message: description }), {
    status,
    headers: { 'Content-Type': 'application/json' },
  });
};

const LOCAL = /^(::1|(::ffff:)?127\.)/;

/**
 * Switches for tests and for those who develop. They open every account, so only this machine may use them: the
 * server itself also answers phones of the same network.
 */
export const standIn = feature()
  .use(async (c, next) => {
    const address = c.env?.incoming?.socket.remoteAddress;
    if (address && !LOCAL.test(address)) throw new Refusal(403, { description: 'Only from this machine.' });
    await next();
  })
  .post('/reset', async (c) => {
    const now = textField(await readBody(c), 'now');
    faults.delete(c.var.world);
    c.var.world.reset(now ? new Date(now) : undefined);
    return c.json({ data: {} });
  })
  .post('/clock', async (c) => {
    c.var.world.setClock(new Date(textField(await readBody(c), 'now')));
    return c.json({ data: {} });
  })
  .post('/expire-tokens', (c) => {
    expireAccessTokens(c.var.world);
    return c.json({ data: {} });
  })
  .post('/faults', async (c) => {
    const fault: Fault = await readBody(c);
    const waiting = faults.get(c.var.world) ?? [];
    faults.set(c.var.world, [...waiting, fault]);
    return c.json({ data: {} });
  })
  .post('/items/:id/status', async (c) => {
    const item = allItems(c.var.world).find(({ id }) => String(id) === c.req.param('id'));
    if (!item) throw notFound();
    changeItem(c.var.world, item, { status: textField(await readBody(c), 'status') as ItemStatus });
    return c.json({ data: {} });
  })
  .post('/notifications', async (c) => {
    const body = await readBody(c);
    const email = textField(body, 'email');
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
