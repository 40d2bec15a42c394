/*
 * Offers the device routes to the server as one feature.
 */
import type { Feature } from '../http/Context';
import { deviceRoutes } from './devices';

export const devicesFeature: Feature = { api: [deviceRoutes] };
