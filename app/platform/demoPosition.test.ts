/*
 * Checks which device positions are replaced by the demo position, through both a single request
 * and a watch. Each row sets the server URL, wraps a stub that reports one fixed position, and
 * compares what comes out.
 */
import Constants from 'expo-constants';

import { DEMO_POSITION, withDemoPosition } from './demoPosition';
import type { Geolocation } from './geolocation';

jest.mock('expo-constants', () => ({ expoConfig: { extra: { settings: {} } } }));

// The first row lies in the third rectangle of `STREETS`. The second is just inside the first
// rectangle, whose eastern edge is 4.921.
test.each([
  { place: 'the farthest quarter', latitude: 45.8, longitude: 4.955, BASE_URL: '', isMoved: false },
  {
    place: 'the last house in the east',
    latitude: 45.73795,
    longitude: 4.92006,
    BASE_URL: '',
    isMoved: false,
  },
  { place: 'Vienne, 27 km away', latitude: 45.525, longitude: 4.874, BASE_URL: '', isMoved: true },
  { place: 'New York', latitude: 40.713, longitude: -74.006, BASE_URL: '', isMoved: true },
  { place: 'New York', latitude: 40.713, longitude: -74.006, BASE_URL: 'https://a.example/', isMoved: false },
])('a device in $place with the server "$BASE_URL" is moved: $isMoved', async (example) => {
  const { latitude, longitude, BASE_URL, isMoved } = example;
  // `withDemoPosition` reads the setting when it is called, so this must come first.
  Object.assign(Constants.expoConfig?.extra?.settings, { BASE_URL });
  const position = { coords: { latitude, longitude, accuracy: 5 } };
  const geolocation = withDemoPosition({
    getCurrentPosition: async () => position,
    watchPosition: (_options, onPosition) => onPosition(position),
  } as Geolocation);

  const expected = isMoved ? DEMO_POSITION : position;
  expect(await geolocation.getCurrentPosition()).toBe(expected);
  expect(await new Promise((resolve) => geolocation.watchPosition({}, resolve))).toBe(expected);
});
