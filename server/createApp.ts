import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { compress } from 'hono/compress';

import * as features from './features';
import { answerOnce } from './http/answerOnce';
import type { Env, Feature } from './http/Context';
import { notFound } from './http/HttpError';
import { allowCrossOrigin, errorHandler, logRequests } from './http/middleware';
import { tooLarge } from './http/tooLarge';
import { injectFaults } from './standIn/faults';
import { localOnly } from './standIn/localOnly';
import { webApp } from './webApp';
import type { World } from './world/World';

/** This leaves room for a handful of photos in one request. */
const MAX_BODY_BYTES = 50_000_000;

const limitBodySize = bodyLimit({
  maxSize: MAX_BODY_BYTES,
  onError: (c) => {
    throw tooLarge(c);
  },
});

type Options = {
  webRoot?: string;
  /** It is called after each request that may have changed the world. */
  onChange?: () => void;
};

/** Builds the server without binding a port, so that tests can call `app.request(…)`. */
export const createApp = (world: World, { webRoot, onChange }: Options = {}) => {
  // The app sends some paths with a trailing slash.
  const app = new Hono<Env>({ strict: false });
  const mount = (path: string, kind: keyof Feature) => {
    for (const routes of Object.values(features).flatMap((feature) => feature[kind] ?? []))
      app.route(path, routes);
  };

  app.onError(errorHandler);
  app.notFound((c) => c.json(notFound().body, 404));
  if (process.env.DEBUG_REQUESTS) app.use(logRequests);
  app.use(allowCrossOrigin, async (c, next) => {
    c.set('world', world);
    await next();
    if (c.req.method !== 'GET') onChange?.();
  });
  app.use(limitBodySize);

  app.use('/stand-in/*', localOnly);
  mount('/stand-in', 'standIn');

  app.use('/api/*', injectFaults, answerOnce);
  app.use('/maps/*', injectFaults);
  // A launch reads over a megabyte, and a regular's favourites come to half of one, which would take a phone seconds.
  app.on('GET', '/api/*', compress());
  mount('/api', 'api');
  // Without this, an unknown API path would fall through to the web app's index.html.
  app.all('/api/*', (c) => c.notFound());
  mount('/', 'root');
  if (webRoot) app.route('/', webApp(webRoot));
  return app;
};
