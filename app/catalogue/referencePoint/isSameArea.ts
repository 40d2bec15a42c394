import type { Coordinates } from '@/core/distance/Coordinates';
import { getDistanceBetweenCoordinatesInMeters } from '@/core/distance/getDistanceBetweenCoordinatesInMeters';
import { maxDistanceToShowInMapInMeters } from '@/core/edition/appConfig';

/** Lists are sorted by distance band, so a move by a small part of one hardly changes them. */
export const AREA_RADIUS = maxDistanceToShowInMapInMeters / 6;

/** Tells whether items that were requested around one point also serve for the other. */
export const isSameArea = (one: Coordinates, other: Coordinates) =>
  getDistanceBetweenCoordinatesInMeters(one, other) < AREA_RADIUS;
