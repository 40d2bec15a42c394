import { Hono, type MiddlewareHandler } from 'hono';
import { bodyLimit } from 'hono/body-limit';

import { accountRoutes } from './accounts/accountRoutes';
import { passwordRoutes } from './accounts/passwordRoutes';
import { signIn } from './accounts/signIn';
import { appStart } from './appStart';
import { categoryRoutes } from './catalogue/categoryRoutes';
import { checkInRoutes } from './catalogue/checkIns';
import { favouriteRoutes } from './catalogue/favouriteRoutes';
import { followerRoutes } from './catalogue/followers';
import { itemRoutes } from './catalogue/itemRoutes';
import { ratingRoutes } from './catalogue/ratings';
import { deviceRoutes } from './devices';
import type { Env } from './http/Context';
import { answerErrors, logRequests, openToBrowsers } from './http/conventions';
import { notFound, Refusal } from './http/Refusal';
import { directions } from './maps/directions';
import { geocoding } from './maps/geocoding';
import { placeSearch } from './maps/placeSearch';
import { notificationRoutes } from './notifications/notificationRoutes';
import { pages } from './pages';
import { pictureRoutes, thumbnailRoutes } from './pictures/pictureRoutes';
import { referenceData } from './referenceData';
import { faultyAnswer } from './standIn/faults';
import { switches } from './standIn/switches';
import { webApp } from './webApp';
import type { World } from './World';

const api = [
  appStart,
  deviceRoutes,
  signIn,
  accountRoutes,
  passwordRoutes,
  referenceData,
  categoryRoutes,
  favouriteRoutes,
  followerRoutes,
  ratingRoutes,
  checkInRoutes,
  itemRoutes,
  thumbnailRoutes,
  notificationRoutes,
];

const orFaulty: MiddlewareHandler<Env> = async (c, next) => {
  const answer = await faultyAnswer(c);
  if (!answer) return next();
  return answer;
};

/** Room for a handful of photos. */
const MAX_BODY = 50_000_000;

const refuseHugeBodies = bodyLimit({
  maxSize: MAX_BODY,
  onError: () => {
    throw new Refusal(413, { description: 'This is too much at once.' });
  },
});

type Options = {
  webRoot?: string;
  /** Called after each request that may have changed the world. */
  onChange?: () => void;
};

/** The whole server for one world, without a port: tests call `app.request(…)`. */
export const createApp = (world: World, { webRoot, onChange }: Options = {}) => {
  // The app closes some paths with a slash.
  const app = new Hono<Env>({ strict: false });
  app.onError(answerErrors);
  app.notFound((c) => c.json(notFound().body, 404));
  if (process.env.DEBUG_REQUESTS) app.use(logRequests);
  app.use(openToBrowsers, async (c, next) => {
    c.set('world', world);
    await next();
    if (c.req.method !== 'GET') onChange?.();
  });
  app.use(refuseHugeBodies);
  app.route('/stand-in', switches);

  app.use('/api/*', orFaulty);
  app.use('/maps/*', orFaulty);
  for (const feature of api) app.route('/api', feature);
  // Without this the app's start page would answer for paths that the API lacks.
  app.all('/api/*', (c) => c.notFound());
  for (const feature of [placeSearch, geocoding, directions, pictureRoutes, pages]) app.route('/', feature);
  if (webRoot) app.route('/', webApp(webRoot));
  return app;
};
