import type { Context } from './Context';

/** Where the caller reaches this server: a phone, a browser and a proxy each know it by another name. */
export const originOf = (c: Context): string => {
  const url = new URL(c.req.url);
  return `${c.req.header('X-Forwarded-Proto') === 'https' ? 'https:' : url.protocol}//${url.host}`;
};
