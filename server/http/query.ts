import type { Context } from './Context';

export const queryOf = (c: Context): URLSearchParams => new URL(c.req.url).searchParams;

/** Reads the values of `name[0]=…&name[1]=…`, or of a single `name=…`. */
export const listParameter = (query: URLSearchParams, name: string): string[] =>
  [...query].flatMap(([key, value]) => (key === name || key.startsWith(`${name}[`) ? [value] : []));

/** Reads a list parameter as numbers. */
export const idsParameter = (query: URLSearchParams, name: string): number[] =>
  listParameter(query, name).map(Number).filter(Number.isFinite);
