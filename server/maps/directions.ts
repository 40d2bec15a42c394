/*
 * Answers route and taxi fare requests from the demo city's own street data. A directions request
 * parses both ends, checks that they are near a street corner, finds a route, and derives the
 * duration and the encoded line from it. The fare skips the route and uses the straight distance.
 */
import { metresBetween } from '../demo/geography/distance';
import { findRoute } from '../demo/geography/findRoute';
import type { Point } from '../demo/geography/quarters';
import { corners, nearest } from '../demo/geography/streets';
import { router } from '../http/Context';
import { queryOf } from '../http/query';
import { encodePolyline } from './encodePolyline';
import { MAX_METRES_FROM_STREET, pointFrom } from './responseParts';

/** This is the average speed of a car in the city. */
const METRES_PER_SECOND = 6;

/**
 * The distance is measured to the closest corner, not to the closest point along a street.
 */
const isOnMap = (point: Point) => metresBetween(point, nearest(corners, point)) < MAX_METRES_FROM_STREET;

/** These routes emulate the directions API and the ride fare API. */
export const directionsRoutes = router()
  .get('/maps/api/directions/json', (c) => {
    const [from, to] = ['origin', 'destination'].map((name) => pointFrom(queryOf(c).get(name)));
    // A missing point, one off the map and a pair without a route all end in the same empty
    // answer.
    const route = from && to && isOnMap(from) && isOnMap(to) ? findRoute(from, to) : undefined;
    if (!route) return c.json({ status: 'ZERO_RESULTS', routes: [] });
    const metres = Math.round(route.metres);
    // For example, 3600 metres take 600 seconds, shown as "3.6 km" and "10 min". The text never
    // goes below 1 min.
    const seconds = Math.round(metres / METRES_PER_SECOND);
    const leg = {
      distance: { value: metres, text: `${(metres / 1000).toFixed(1)} km` },
      duration: { value: seconds, text: `${Math.max(1, Math.round(seconds / 60))} min` },
    };
    return c.json({
      status: 'OK',
      routes: [{ legs: [leg], overview_polyline: { points: encodePolyline(route.points) } }],
    });
  })
  .get('/yango/taxi_info', (c) => {
    // `rll` holds two pairs joined by "~". `pointFrom` takes the first number as the latitude, so
    // the fields are swapped back.
    const [from, to] = (queryOf(c).get('rll') ?? '').split('~').map((pair) => {
      const point = pointFrom(pair);
      // This API puts the longitude first.
      return point && { lat: point.lng, lng: point.lat };
    });
    if (!from || !to) return c.json({ options: [] });
    // The fare is 6 euros plus one for every 600 metres, rounded: 3000 metres cost 11 €.
    const euros = Math.round(6 + metresBetween(from, to) / 600);
    return c.json({ options: [{ price_text: `${euros} €` }] });
  });
