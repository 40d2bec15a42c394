import { appState } from './appState';
import { withDemoPosition } from './demoPosition';
import type { Geolocation, Position } from './geolocation';
import { metresBetween } from './metresBetween';
import { PositionError, PositionErrorCode } from './PositionError';
import { withTimeLimit } from './withTimeLimit';

const toPositionError = ({ code, message }: GeolocationPositionError) => new PositionError(code, message);

/** In milliseconds. A watch that starts this soon after a position was read takes that as its first. */
const FRESH_FOR = 1000;
/** In milliseconds. A request that is still unanswered by then settles for an outdated position. */
const SILENCE = 3000;

// While Chromium tracks the device, it answers neither a single request nor a new watch until the device moves.
// Both therefore start from the latest position, which the running watches keep current.
const watches = new Set<number>();
let latest: { position: Position; readAt: number; isOutdated?: true } | undefined;

const remember = (position: Position) => {
  latest = { position, readAt: Date.now() };
  return position;
};

const browserGeolocation: Geolocation = {
  requestPermission: async () => true,
  checkServicesEnabled: async () => true,

  getCurrentPosition: (options) =>
    new Promise((resolve, reject) => {
      const known = watches.size > 0 ? latest : undefined;
      if (known && !known.isOutdated) return resolve(known.position);
      // The device may have moved far since, but a watch that gets no position keeps this request waiting too.
      if (known) setTimeout(() => resolve((latest ?? known).position), SILENCE);
      navigator.geolocation.getCurrentPosition(
        (position) => resolve(remember(position)),
        (error) => reject(toPositionError(error)),
        options,
      );
    }),

  watchPosition({ distanceFilter = 0, ...options }, onPosition, onError) {
    if (latest && watches.size === 0 && Date.now() - latest.readAt > FRESH_FOR) latest.isOutdated = true;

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
        // The browser has ended this watch, so it keeps no position current any more.
        if (error.code === PositionErrorCode.permissionDenied) watches.delete(id);
        onError?.(toPositionError(error));
      },
      options,
    );
    watches.add(id);
    queueMicrotask(
      () => latest && !latest.isOutdated && !reported && watches.has(id) && report(latest.position),
    );

    return () => {
      watches.delete(id);
      navigator.geolocation.clearWatch(id);
    };
  },

  onAvailabilityChange(listener) {
    const subscription = new AbortController();
    const { signal } = subscription;
    const unsubscribe = appState.subscribe((status) => status === 'active' && listener());
    void navigator.permissions
      ?.query({ name: 'geolocation' })
      .then((permission) => permission.addEventListener('change', () => listener(), { signal }));
    return () => {
      unsubscribe();
      subscription.abort();
    };
  },
};

export const geolocation = withDemoPosition(withTimeLimit(browserGeolocation));
