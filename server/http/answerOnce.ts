import type { MiddlewareHandler } from 'hono';
import { createHash } from 'node:crypto';

import { callerOf } from '../accounts/viewer';
import { transientSlice } from '../world/World';
import type { Context, Env } from './Context';

/** These are the responses to the latest writes, and those that are still being handled. */
const answers = transientSlice('answers', () => new Map<string, Promise<Response | undefined>>());
const MOST_ANSWERS = 1000;

/**
 * A known key must not open somebody else's account, so a repeat needs the same content as well. A form gets a new boundary
 * for each attempt, and the slug of a new item or section another random ending.
 */
const digestBody = async ({ req }: Context) => {
  const hash = createHash('sha256');
  if (!req.header('Content-Type')?.startsWith('multipart/'))
    return hash.update((await req.text()).replace(/"slug":"(\\.|[^"\\])*"/g, '')).digest('hex');
  // The handler refuses a form that can't be read.
  const form = await req.formData().catch(() => new FormData());
  for (const [name, value] of form) {
    if (/\bslug\]?$/.test(name)) continue;
    const isFile = value instanceof File;
    hash.update(JSON.stringify([name, isFile ? value.size : value]));
    if (isFile) hash.update(new Uint8Array(await value.arrayBuffer()));
  }
  return hash.digest('hex');
};

/**
 * The app repeats a write whose response was lost, with the same `Idempotency-Key`. The repeat gets the response to the
 * first one and changes nothing. An error isn't remembered, so that a repeat can succeed.
 */
export const answerOnce: MiddlewareHandler<Env> = async (c, next) => {
  const key = c.req.header('Idempotency-Key');
  // A sign-in stores nothing, and its password may have been changed since.
  if (!key || c.req.path.includes('/oauth/login')) return next();
  const known = answers(c.var.world);
  const write = JSON.stringify([callerOf(c), c.req.method, c.req.url, key, await digestBody(c)]);
  // After an error, only the first of several waiting repeats may go on.
  for (let earlier = known.get(write); earlier; earlier = known.get(write)) {
    const response = await earlier;
    if (response) return response.clone();
  }
  const handle = async () => {
    await next();
    if (c.res.ok) return c.res.clone();
    known.delete(write);
    return undefined;
  };
  const answer = handle();
  known.set(write, answer);
  const [oldest] = known.keys();
  if (known.size > MOST_ANSWERS && oldest) known.delete(oldest);
  await answer;
  return undefined;
};
