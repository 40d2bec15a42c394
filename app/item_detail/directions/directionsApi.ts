import { decode } from '@googlemaps/polyline-codec';

import type { Coordinates } from '@/core/distance/Coordinates';
import { settings } from '@/core/settings';

import { fetchOutsideService } from './fetchOutsideService';

/** The distance is in kilometres and the duration in minutes. */
export type DrivingRoute = { coordinates: Coordinates[]; distance: number; duration: number };

type Leg = { distance: { value: number }; duration: { value: number } };
type DirectionsResponse = { routes?: { legs: Leg[]; overview_polyline: { points: string } }[] };

const pointText = ({ latitude, longitude }: Coordinates) => `${latitude},${longitude}`;

/** Rejects with a transport failure when there is no response, and with another error when there is no route. */
export const getDrivingRoute = async (
  origin: Coordinates,
  destination: Coordinates,
  language: string,
): Promise<DrivingRoute> => {
  const query = new URLSearchParams({
    origin: pointText(origin),
    destination: pointText(destination),
    key: settings.GOOGLE_MAPS_API_KEY,
    language,
  });
  const body = await fetchOutsideService<DirectionsResponse>(
    `${settings.GOOGLE_MAPS_URL}maps/api/directions/json?${query}`,
  );
  const route = body?.routes?.[0];
  if (!route) throw new Error('There is no route');
  const total = (field: keyof Leg) => route.legs.reduce((sum, leg) => sum + leg[field].value, 0);
  return {
    coordinates: decode(route.overview_polyline.points).map(([latitude, longitude]) => ({
      latitude,
      longitude,
    })),
    distance: total('distance') / 1000,
    duration: total('duration') / 60,
  };
};

/**
 * This link opens the Google Maps app where it is installed, and its website elsewhere. It names no means of transport,
 * so that the user's own one applies.
 */
export const navigationAppURL = (origin: Coordinates, destination: Coordinates) =>
  `https://www.google.com/maps/dir/?api=1&origin=${pointText(origin)}&destination=${pointText(destination)}`;
