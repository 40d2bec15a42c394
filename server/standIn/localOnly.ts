import type { MiddlewareHandler } from 'hono';

import type { Env } from '../http/Context';
import { HttpError } from '../http/HttpError';

const LOOPBACK_ADDRESS = /^(::1|(::ffff:)?127\.)/;

/** The test switches give access to every account, so only this machine may call them. */
export const localOnly: MiddlewareHandler<Env> = async (c, next) => {
  const address = c.env?.incoming?.socket.remoteAddress;
  if (address && !LOOPBACK_ADDRESS.test(address))
    throw new HttpError(403, { description: 'Only from this machine.' });
  await next();
};
