import { createHash } from 'node:crypto';

import type { Context } from './Context';

const bare = (tag: string) => tag.trim().replace(/^W\//, '').replaceAll('"', '');

/** Responds with 304 when the caller's ETag matches. The app sends the ETag back without quotes. */
export const jsonWithETag = (c: Context, body: unknown) => {
  const text = JSON.stringify(body);
  const tag = createHash('sha1').update(text).digest('base64url');
  c.header('ETag', `"${tag}"`);
  if (c.req.header('If-None-Match')?.split(',').map(bare).includes(tag)) return c.body(null, 304);
  return c.body(text, 200, { 'Content-Type': 'application/json; charset=UTF-8' });
};
