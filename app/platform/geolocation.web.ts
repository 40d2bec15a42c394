import { withDemoPosition } from './demoPosition';
import type { Geolocation, Position } from './geolocation';
import { metresBetween } from './metresBetween';
import { PositionError } from './PositionError';

const toPositionError = ({ code, message }: GeolocationPositionError) => new PositionError(code, message);

/** This holds the latest position of each running watch. */
const watched = new Map<number, Position>();

const browserGeolocation: Geolocation = {
  requestPermission: async () => true,
  checkServicesEnabled: async () => true,

  getCurrentPosition: (options) =>
    new Promise((resolve, reject) => {
      // While a watch runs, Chromium holds a single request back until the device moves.
      const [latest] = watched.values();
      if (latest) return resolve(latest);
      navigator.geolocation.getCurrentPosition(resolve, (error) => reject(toPositionError(error)), options);
    }),

  watchPosition({ distanceFilter = 0, ...options }, onPosition, onError) {
    let last: Position | undefined;
    const id = navigator.geolocation.watchPosition(
      (position) => {
        watched.set(id, position);
        if (last && metresBetween(last.coords, position.coords) < distanceFilter) return;
        last = position;
        onPosition(position);
      },
      (error) => {
        watched.delete(id);
        onError?.(toPositionError(error));
      },
      options,
    );
    return () => {
      watched.delete(id);
      navigator.geolocation.clearWatch(id);
    };
  },
};

export const geolocation = withDemoPosition(browserGeolocation);
