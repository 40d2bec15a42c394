/*
 * Groups the readers' routes under `api` and the route that creates notifications under `standIn`.
 */
import type { Feature } from '../http/Context';
import { notificationRoutes } from './notificationRoutes';
import { notificationSwitches } from './notificationSwitches';

export const notificationsFeature: Feature = { api: [notificationRoutes], standIn: [notificationSwitches] };
