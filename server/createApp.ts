import { Hono } from 'hono';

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
import { notFound } from './http/Refusal';
import { pictureRoutes, thumbnailRoutes } from './pictures/pictureRoutes';
import { referenceData } from './referenceData';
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
];

/** The whole server for one world, without a port: tests call `app.request(…)`. */
export const createApp = (world: World) => {
  // The app closes some paths with a slash.
  const app = new Hono<Env>({ strict: false });
  app.onError(answerErrors);
  app.notFound((c) => c.json(notFound().body, 404));
  if (process.env.DEBUG_REQUESTS) app.use(logRequests);
  app.use(openToBrowsers, async (c, next) => {
    c.set('world', world);
    await next();
  });
  for (const feature of api) app.route('/api', feature);
  app.route('/', pictureRoutes);
  return app;
};
