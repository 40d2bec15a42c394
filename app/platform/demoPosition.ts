import Constants from 'expo-constants';

import type { Geolocation, Position } from './geolocation';

/** This spot in the middle of the demo city lies within check-in distance of its busiest venue. */
export const DEMO_POSITION: Position = { coords: { latitude: 45.76697, longitude: 4.83365, accuracy: 10 } };

/** The city's streets lie within these bounds. Beyond them the map is empty and the server finds nothing nearby. */
const STREETS = [
  { south: 45.728, north: 45.786, west: 4.795, east: 4.92 },
  { south: 45.807, north: 45.817, west: 4.79, east: 4.806 },
  { south: 45.795, north: 45.808, west: 4.945, east: 4.965 },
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
