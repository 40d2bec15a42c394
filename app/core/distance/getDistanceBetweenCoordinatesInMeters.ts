import type { Coordinates } from './Coordinates';

const EARTH_RADIUS = 6_371_000;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

type Point = Coordinates | null | undefined;

/** Returns the haversine distance rounded to centimetres, or undefined when a point is missing. */
export function getDistanceBetweenCoordinatesInMeters(from: Coordinates, to: Coordinates): number;
export function getDistanceBetweenCoordinatesInMeters(from: Point, to: Point): number | undefined;
export function getDistanceBetweenCoordinatesInMeters(from: Point, to: Point) {
  if (!from || !to) return undefined;
  const latitudes = toRadians(to.latitude - from.latitude);
  const longitudes = toRadians(to.longitude - from.longitude);
  const a =
    Math.sin(latitudes / 2) ** 2 +
    Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude)) * Math.sin(longitudes / 2) ** 2;
  const angle = 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
  return Math.round(EARTH_RADIUS * angle * 100) / 100;
}
