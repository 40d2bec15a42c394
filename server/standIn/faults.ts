import type { MiddlewareHandler } from 'hono';
import { setTimeout as wait } from 'node:timers/promises';

import type { Context, Env } from '../http/Context';
import { transientSlice } from '../world/World';

/** A fault delays or replaces the response to the next matching request. */
type Fault = {
  method?: string;
  /** It matches any substring of the URL, including the query. */
  path?: string;
  status?: number;
  /** The body is a string, so that it can be malformed. The default is the API's error body. */
  body?: string;
  /** The delay is in milliseconds. */
  delay?: number;
  /** It closes the connection without a response. */
  drop?: boolean;
  /** The fault applies to this many requests, by default one. */
  times?: number;
};

export const faults = transientSlice<Fault[]>('faults', () => []);

const takeFault = (c: Context): Fault | undefined => {
  const waiting = faults(c.var.world);
  const fault = waiting.find(
    ({ method, path = '' }) => (!method || method === c.req.method) && c.req.url.includes(path),
  );
  if (!fault) return undefined;
  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) waiting.splice(waiting.indexOf(fault), 1);
  return fault;
};

/** Lets a pending fault delay, drop or replace the response. */
export const injectFaults: MiddlewareHandler<Env> = async (c, next) => {
  const fault = c.req.method === 'OPTIONS' ? undefined : takeFault(c);
  if (!fault) return next();
  if (fault.delay) await wait(fault.delay);
  if (fault.drop) {
    c.env.incoming?.socket.destroy();
    return c.body(null, 500);
  }
  if (fault.status === undefined && fault.body === undefined) return next();
  const status = fault.status ?? 200;
  const description = 'A test asked for this.';
  return new Response(fault.body ?? JSON.stringify({ status, description, message: description }), {
    status,
    headers: { 'Content-Type': 'application/json' },
  });
};
