import type { Geolocation } from './geolocation';
import { PositionError, PositionErrorCode } from './PositionError';

/** In milliseconds. Indoors a device may look for its position without end, and whoever waits for it has to hear so. */
const SEARCH_LIMIT = 20_000;

export const withTimeLimit = (device: Geolocation): Geolocation => ({
  ...device,
  getCurrentPosition: (options) =>
    new Promise((resolve, reject) => {
      const giveUp = () =>
        reject(new PositionError(PositionErrorCode.timeout, 'The device has not found its position in time'));
      const timer = setTimeout(giveUp, SEARCH_LIMIT);
      device
        .getCurrentPosition(options)
        .then(resolve, reject)
        .finally(() => clearTimeout(timer));
    }),
});
