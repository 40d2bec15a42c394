/*
 * Hands the tile router to the app as root routes.
 */
import type { Feature } from '../http/Context';
import { tileRoutes } from './tileRoutes';

export const tilesFeature: Feature = { root: [tileRoutes] };
