import type { ErrorHandler, MiddlewareHandler } from 'hono';

import type { Env } from './Context';
import { HttpError } from './HttpError';

const ALLOWED_HEADERS =
  'Authorization, Content-Type, Accept, Accept-Language, X-Requested-With, If-None-Match, Idempotency-Key';

/** The app may be served from another origin, and it needs to read the ETag header. */
export const allowCrossOrigin: MiddlewareHandler<Env> = async (c, next) => {
  if (c.req.method === 'OPTIONS') {
    c.header('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
    c.header('Access-Control-Allow-Headers', ALLOWED_HEADERS);
    c.header('Access-Control-Max-Age', '600');
    c.res = c.body(null, 204);
  } else {
    await next();
  }
  c.res.headers.set('Access-Control-Allow-Origin', '*');
  c.res.headers.set('Access-Control-Expose-Headers', 'ETag');
  // The browser's HTTP cache would add ETags of its own to the app's requests.
  if (!c.res.headers.has('Cache-Control')) c.res.headers.set('Cache-Control', 'no-store');
};

/** Logs only the path, because queries and headers may hold tokens. */
export const logRequests: MiddlewareHandler<Env> = async (c, next) => {
  const start = performance.now();
  await next();
  console.log(`${c.req.method} ${c.req.path} ${c.res.status} ${(performance.now() - start).toFixed(1)} ms`);
};

export const errorHandler: ErrorHandler<Env> = (error, c) => {
  if (error instanceof HttpError) return c.json(error.body, error.status);
  console.error(`${c.req.method} ${c.req.path} failed:`, error);
  const description = 'The server failed.';
  return c.json({ status: 500, description, message: description }, 500);
};
