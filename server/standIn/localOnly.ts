import type { MiddlewareHandler } from 'hono';

import type { Env } from '../http/Context';
import { HttpError } from '../http/HttpError';

const LOOPBACK_ADDRESS = /^(::1|(::ffff:)?127\.)/;
const LOOPBACK_HOST = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/i;

/**
 * The test switches give access to every account, so only this machine may call them, and no web page that is open on
 * it. A page's cross-origin requests carry an Origin header, and after DNS rebinding they carry the page's own Host.
 */
export const localOnly: MiddlewareHandler<Env> = async (c, next) => {
  const address = c.env?.incoming?.socket.remoteAddress;
  const host = c.req.header('Host');
  const isRemote = address !== undefined && !LOOPBACK_ADDRESS.test(address);
  const isFromPage =
    c.req.header('Origin') !== undefined || (host !== undefined && !LOOPBACK_HOST.test(host));
  if (isRemote || isFromPage) throw new HttpError(403, { description: 'Only for tests on this machine.' });
  await next();
};
