/*
 * Bundles the launch routes into a feature with a single API router.
 */
import type { Feature } from '../http/Context';
import { appStartRoutes } from './appStartRoutes';

export const appStartFeature: Feature = { api: [appStartRoutes] };
