/*
 * Registers the page routes under `root` rather than `api`.
 */
import type { Feature } from '../http/Context';
import { pageRoutes } from './pageRoutes';

export const pagesFeature: Feature = { root: [pageRoutes] };
