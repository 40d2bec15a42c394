/*
 * Gathers the routes of the predictions into one feature, with the flags kept apart from the API
 * under the root.
 */
import type { Feature } from '../http/Context';
import { betRoutes } from './betRoutes';
import { flagRoutes } from './flagRoutes';
import { rankingRoutes } from './rankingRoutes';
import { tournamentRoutes } from './tournamentRoutes';

export const pronosticsFeature: Feature = {
  api: [tournamentRoutes, betRoutes, rankingRoutes],
  root: [flagRoutes],
};
