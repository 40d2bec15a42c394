import type { HttpBindings } from '@hono/node-server';
import { Hono, type Context as HonoContext } from 'hono';

import type { World } from '../World';

/** `env` is empty when a test calls the app without a socket. */
export type Env = { Variables: { world: World }; Bindings: Partial<HttpBindings> };
export type Context = HonoContext<Env>;

/** One feature's paths. All features are put together in `createApp`. */
export const feature = () => new Hono<Env>();
