import Constants from 'expo-constants';

import type { Geolocation, Position } from './geolocation';

/** This spot in the middle of the demo city lies within check-in distance of its busiest venue. */
export const DEMO_POSITION: Position = { coords: { latitude: 45.76697, longitude: 4.83365, accuracy: 10 } };

/**
 * The city's streets lie within these bounds, with the houses on both sides. Beyond them the map is empty and the
 * server finds nothing nearby.
 */
const STREETS = [
  { south: 45.727, north: 45.787, west: 4.794, east: 4.921 },
  { south: 45.806, north: 45.818, west: 4.789, east: 4.807 },
  { south: 45.794, north: 45.809, west: 4.944, east: 4.966 },
];

const inDemoCity = (position: Position) => {
  const { latitude, longitude } = position.coords;
  const isOnTheStreets = STREETS.some(
    ({ south, north, west, east }) =>
      latitude >= south && latitude <= north && longitude >= west && longitude <= east,
  );
  return isOnTheStreets ? position : DEMO_POSITION;
};

/**
 * The local server knows only the demo city, so anyone who tries the app elsewhere would find it empty. Without a
 * `BASE_URL`, a device outside its streets therefore counts as standing in the middle of them. Failures stay failures.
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
