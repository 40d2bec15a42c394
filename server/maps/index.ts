/*
 * Bundles the three routers that emulate the map services into one feature's root routes.
 */
import type { Feature } from '../http/Context';
import { directionsRoutes } from './directions';
import { geocodingRoutes } from './geocoding';
import { placeSearchRoutes } from './placeSearch';

export const mapsFeature: Feature = { root: [placeSearchRoutes, geocodingRoutes, directionsRoutes] };
