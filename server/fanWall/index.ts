/*
 * Joins the wall's four routers into one feature, with all their routes under `/api`.
 */
import type { Feature } from '../http/Context';
import { authorRoutes } from './authorRoutes';
import { commentRoutes } from './commentRoutes';
import { postRoutes } from './postRoutes';
import { reportRoutes } from './reportRoutes';

export const fanWallFeature: Feature = { api: [postRoutes, commentRoutes, authorRoutes, reportRoutes] };
