import type { Geolocation, Position } from './geolocation';
import { PositionError } from './PositionError';

const METRES_PER_DEGREE = 111_195;

/** This flat-earth approximation is accurate enough for a distance filter of a few metres. */
const metresBetween = (a: Position, b: Position) => {
  const latitude = a.coords.latitude - b.coords.latitude;
  const longitude = a.coords.longitude - b.coords.longitude;
  return METRES_PER_DEGREE * Math.hypot(latitude, longitude * Math.cos((a.coords.latitude * Math.PI) / 180));
};

const toPositionError = ({ code, message }: GeolocationPositionError) => new PositionError(code, message);

export const geolocation: Geolocation = {
  requestPermission: async () => true,
  checkServicesEnabled: async () => true,

  getCurrentPosition: (options) =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(resolve, (error) => reject(toPositionError(error)), options);
    }),

  watchPosition({ distanceFilter = 0, ...options }, onPosition, onError) {
    let last: Position | undefined;
    const id = navigator.geolocation.watchPosition(
      (position) => {
        if (last && metresBetween(last, position) < distanceFilter) return;
        last = position;
        onPosition(position);
      },
      (error) => onError?.(toPositionError(error)),
      options,
    );
    return () => navigator.geolocation.clearWatch(id);
  },
};
