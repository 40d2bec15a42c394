import type { Context } from './Context';

/** A sentence that people read, in the language that the app is set to. */
export const translate = (c: Context, fr: string, en: string): string =>
  c.req.header('Accept-Language')?.startsWith('fr') ? fr : en;
