import type { PositionError } from './PositionError';

export type Position = {
  coords: {
    latitude: number;
    longitude: number;
    /** The accuracy is in metres. */
    accuracy: number | null;
  };
  /** Android users may grant only their approximate location, which can be kilometres off. */
  isApproximate?: boolean;
};

export type PositionOptions = {
  /** This is off by default, because it costs battery and time. */
  enableHighAccuracy?: boolean;
};

type WatchOptions = PositionOptions & {
  /** Only moves of at least this many metres are reported. */
  distanceFilter?: number;
};

/** Position requests fail with a `PositionError`. */
export type Geolocation = {
  /**
   * Requests the permission on Android and resolves to whether it was granted. Other platforms resolve to true at
   * once, because they prompt when a position is requested.
   */
  requestPermission(): Promise<boolean>;
  /**
   * Resolves to whether Android's location services are on. With `showDialog` the system offers to switch them on.
   * Other platforms resolve to true at once.
   */
  checkServicesEnabled(options?: { showDialog?: boolean }): Promise<boolean>;
  getCurrentPosition(options?: PositionOptions): Promise<Position>;
  /**
   * Reports the current position, then every move. Returns a function that stops watching. A refusal ends the watch for
   * good, even if the person changes their mind.
   */
  watchPosition(
    options: WatchOptions,
    onPosition: (position: Position) => void,
    onError?: (error: PositionError) => void,
  ): () => void;
  /**
   * Calls back when the next request may end otherwise than the last: the person has returned to the app, may have
   * travelled meanwhile, or has changed the permission. Returns a function that stops it.
   */
  onAvailabilityChange(listener: () => void): () => void;
};

export declare const geolocation: Geolocation;
