import { withDemoPosition } from './demoPosition';
import type { Geolocation, Position } from './geolocation';
import { metresBetween } from './metresBetween';
import { PositionError } from './PositionError';

const toPositionError = ({ code, message }: GeolocationPositionError) => new PositionError(code, message);

/** In milliseconds. A watch that starts this soon after a position was read takes that as its first. */
const FRESH_FOR = 1000;

// While Chromium tracks the device, it answers neither a single request nor a new watch until the device moves.
// Both therefore start from the latest position, which the running watches keep current.
const watches = new Set<number>();
let latest: { position: Position; readAt: number } | undefined;

const remember = (position: Position) => {
  latest = { position, readAt: Date.now() };
  return position;
};

const browserGeolocation: Geolocation = {
  requestPermission: async () => true,
  checkServicesEnabled: async () => true,

  getCurrentPosition: (options) =>
    new Promise((resolve, reject) => {
      if (latest && watches.size > 0) return resolve(latest.position);
      navigator.geolocation.getCurrentPosition(
        (position) => resolve(remember(position)),
        (error) => reject(toPositionError(error)),
        options,
      );
    }),

  watchPosition({ distanceFilter = 0, ...options }, onPosition, onError) {
    // An older position is kept for single requests, since this watch may never get another one.
    const isLatestCurrent = watches.size > 0 || (latest && Date.now() - latest.readAt <= FRESH_FOR);

    let reported: Position | undefined;
    const report = (position: Position) => {
      if (reported && metresBetween(reported.coords, position.coords) < distanceFilter) return;
      reported = position;
      onPosition(position);
    };

    const id = navigator.geolocation.watchPosition(
      (position) => report(remember(position)),
      (error) => {
        latest = undefined;
        onError?.(toPositionError(error));
      },
      options,
    );
    watches.add(id);
    queueMicrotask(
      () => isLatestCurrent && latest && !reported && watches.has(id) && report(latest.position),
    );

    return () => {
      watches.delete(id);
      navigator.geolocation.clearWatch(id);
    };
  },
};

export const geolocation = withDemoPosition(browserGeolocation);
