import type { HttpBindings } from '@hono/node-server';
import { Hono, type Context as HonoContext } from 'hono';

import type { World } from '../world/World';

/** `env` is empty when a test calls the app without a socket. */
export type Env = { Variables: { world: World }; Bindings: Partial<HttpBindings> };
export type Context = HonoContext<Env>;

export const router = () => new Hono<Env>();
type Router = ReturnType<typeof router>;

/** Each feature folder exports one of these from its `index.ts`, and `features.ts` lists it. */
export type Feature = {
  /** These routers are mounted at `/api`. */
  api?: Router[];
  /** These routers are mounted at the root: images, web pages and the stand-ins for third-party services. */
  root?: Router[];
  /** These routers hold test switches and are mounted at `/stand-in`, behind the local-only check. */
  standIn?: Router[];
};
