import { setTimeout as wait } from 'node:timers/promises';

import type { Context } from '../http/Context';
import type { World } from '../World';

/** What the next matching request gets instead of, or before, its answer. */
type Fault = {
  method?: string;
  /** A part of the address, its query included. */
  path?: string;
  status?: number;
  /** The body as text, so that it can be broken. Without one, the API's own error body is sent. */
  body?: string;
  /** Milliseconds to wait first. */
  delay?: number;
  /** Closes the connection without an answer. */
  drop?: boolean;
  /** How many requests it meets; one when left out. */
  times?: number;
};

const faults = new WeakMap<World, Fault[]>();

export const addFault = (world: World, fault: Fault) => {
  faults.set(world, [...(faults.get(world) ?? []), fault]);
};

export const clearFaults = (world: World) => faults.delete(world);

const takeFault = (c: Context): Fault | undefined => {
  const waiting = faults.get(c.var.world) ?? [];
  const fault = waiting.find(
    ({ method, path = '' }) => (!method || method === c.req.method) && c.req.url.includes(path),
  );
  if (!fault) return undefined;
  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) waiting.splice(waiting.indexOf(fault), 1);
  return fault;
};

/** Answers for the API when a test has asked for a fault. */
export const faultyAnswer = async (c: Context): Promise<Response | undefined> => {
  const fault = c.req.method === 'OPTIONS' ? undefined : takeFault(c);
  if (!fault) return undefined;
  if (fault.delay) await wait(fault.delay);
  if (fault.drop) {
    c.env.incoming?.socket.destroy();
    return c.body(null, 500);
  }
  if (fault.status === undefined && fault.body === undefined) return undefined;
  const status = fault.status ?? 200;
  const description = 'A test asked for this.';
  return new Response(fault.body ?? JSON.stringify({ status, description, message: description }), {
    status,
    headers: { 'Content-Type': 'application/json' },
  });
};
