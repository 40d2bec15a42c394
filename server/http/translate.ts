import type { Context } from './Context';

/** Picks a user-facing message in the language of the request. */
export const translate = (c: Context, fr: string, en: string): string =>
  c.req.header('Accept-Language')?.startsWith('fr') ? fr : en;
