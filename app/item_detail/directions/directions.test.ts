/*
 * Checks how durations and routes are worded, how a fare is read, and how a failed route search is
 * reported. Only `fetch` is replaced, so the project's own request and parsing code runs on the
 * canned answers.
 */
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';

import { getDrivingRoute } from './directionsApi';
import { formatDuration, routeTexts } from './routeTexts';
import { fetchTaxiInfo } from './taxiInfoActions';

/**
 * Offers just `status` and `text`, hence the cast. Code that reads another member of the response
 * would need it added here.
 */
const respondWith = (status: number, body: unknown) =>
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue({ status, text: async () => JSON.stringify(body) } as Response);

const point = { latitude: 45.76, longitude: 4.83 };

// 90,061 seconds are 86,400 + 3,600 + 60 + 1, which gives one of each unit and a dropped second.
test.each([
  [undefined, '0 min'],
  [30, '0 min'],
  [125.4, '2 min'],
  [3600, '1 h'],
  [3725, '1 h 2 min'],
  [90_061, '1 d 1 h 1 min'],
])('%s seconds read "%s"', (seconds, text) => expect(formatDuration(seconds, 'en')).toBe(text));

// 0.4 minutes are 24 seconds, which round down to "0 min", while a duration of exactly 0 has no
// text.
test.each([
  [0.35, 5, 'en', 'at 350.00m', '5 min by car'],
  [1, 0.4, 'en', 'at 1.00km', '0 min by car'],
  [12.3456, 25.2, 'fr', 'à 12.35km', '25 min en voiture'],
  [0, 0, 'en', '', ''],
])(
  'words a route of %s km and %s minutes in %s',
  (distance, duration, locale, distanceText, durationText) => {
    expect(routeTexts({ distance, duration }, locale)).toEqual({ distanceText, durationText });
  },
);

// Only the first "from" becomes "~", and a 404 yields no fare even if its body has one.
test.each([
  [200, { options: [{ price_text: 'from 12 €, from the door' }] }, '~ 12 €, from the door'],
  [200, { options: [{}] }, undefined],
  [200, null, undefined],
  [404, { options: [{ price_text: '12 €' }] }, undefined],
])('reads the fare of a %i response with %j', async (status, body, price) => {
  respondWith(status, body);
  await expect(fetchTaxiInfo(4.8, 45.7, 4.9, 45.8).promise).resolves.toBe(price);
});

test('tells a missing route from a missing connection, and keeps the URL out of the error', async () => {
  respondWith(200, { routes: [] });
  await expect(getDrivingRoute(point, point, 'fr')).rejects.toThrow('There is no route');

  // The simulated error quotes the whole URL, so passing it on as message or cause would bring
  // "key=" into the text checked below.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((url) => Promise.reject(new Error(`fetch failed: ${url}`)));
  const error: Error = await getDrivingRoute(point, point, 'fr').catch((failure) => failure);
  expect(ifIsNetworkRequestFailedError(error)).toBe(true);
  expect(`${error.stack} ${error.cause}`).not.toContain('key=');
});
