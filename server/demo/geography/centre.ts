import type { Point } from './quarters';

/** Where the map of the city opens, and where a test's phone stands. */
export const CITY_CENTRE: Point = { lat: 45.764, lng: 4.8357 };
