import type { Context } from './Context';

/** The origin comes from the request, because a phone, a browser and a proxy each use another host name. */
export const originOf = (c: Context): string => {
  const url = new URL(c.req.url);
  return `${c.req.header('X-Forwarded-Proto') === 'https' ? 'https:' : url.protocol}//${url.host}`;
};
