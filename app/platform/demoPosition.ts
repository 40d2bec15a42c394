import Constants from 'expo-constants';

import type { Geolocation, Position } from './geolocation';
import { metresBetween } from './metresBetween';

/** This spot in the middle of the demo city lies within check-in distance of its busiest venue. */
export const DEMO_POSITION: Position = { coords: { latitude: 45.76697, longitude: 4.83365, accuracy: 10 } };

const DEMO_CITY_RADIUS_IN_METRES = 50_000;

const inDemoCity = (position: Position) =>
  metresBetween(DEMO_POSITION.coords, position.coords) > DEMO_CITY_RADIUS_IN_METRES
    ? DEMO_POSITION
    : position;

/**
 * The local server knows only the demo city, so anyone who tries the app elsewhere would find it empty. Without a
 * `BASE_URL`, a device that is far away therefore counts as standing in the city. Failures stay failures.
 */
export const withDemoPosition = (device: Geolocation): Geolocation =>
  Constants.expoConfig?.extra?.settings?.BASE_URL
    ? device
    : {
        ...device,
        getCurrentPosition: async (options) => inDemoCity(await device.getCurrentPosition(options)),
        watchPosition: (options, onPosition, onError) =>
          device.watchPosition(options, (position) => onPosition(inDemoCity(position)), onError),
      };
