/*
 * Tells whether a point lies within a region, whose deltas are full spans around its centre, edges
 * included.
 */
import type { Region } from '@/catalogue/mapCenter/mapCenterReducer';
import type { Coordinates } from '@/core/distance/Coordinates';

export const isInRegion = (point: Coordinates, region: Required<Region>) =>
  Math.abs(point.latitude - region.latitude) <= region.latitudeDelta / 2 &&
  Math.abs(point.longitude - region.longitude) <= region.longitudeDelta / 2;
