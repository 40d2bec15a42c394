import type { Point } from './quarters';

/** This is the initial map centre, and the device's position in tests. */
export const CITY_CENTRE: Point = { lat: 45.764, lng: 4.8357 };
