/*
 * Bundles the routes for a professional's own items, their status, sections and sent notifications
 * into one feature.
 */
import type { Feature } from '../http/Context';
import { ownItemRoutes } from './ownItemRoutes';
import { sectionRoutes } from './sectionRoutes';
import { sentNotificationRoutes } from './sentNotificationRoutes';
import { statusRoutes } from './statusRoutes';

export const proItemsFeature: Feature = {
  api: [ownItemRoutes, statusRoutes, sectionRoutes, sentNotificationRoutes],
};
