import type { PositionError } from './PositionError';

export type Position = {
  coords: {
    latitude: number;
    longitude: number;
    /** In metres. */
    accuracy: number | null;
  };
};

export type PositionOptions = {
  /** Off unless asked for: it costs battery and time. */
  enableHighAccuracy?: boolean;
};

export type WatchOptions = PositionOptions & {
  /** In metres: only a move of at least this much is told. */
  distanceFilter?: number;
};

/** A position asked for fails with a `PositionError`. */
export type Geolocation = {
  /**
   * Asks Android's users for their permission and tells whether it is granted. Elsewhere true at once: there the
   * request for a position asks by itself.
   */
  requestPermission(): Promise<boolean>;
  /**
   * Whether Android's location services are on; with `showDialog` the system offers to switch them on.
   * Elsewhere true at once.
   */
  checkServicesEnabled(options?: { showDialog?: boolean }): Promise<boolean>;
  getCurrentPosition(options?: PositionOptions): Promise<Position>;
  /** Tells the present position, then every move. Returns the way to stop. */
  watchPosition(
    options: WatchOptions,
    onPosition: (position: Position) => void,
    onError?: (error: PositionError) => void,
  ): () => void;
};

export declare const geolocation: Geolocation;
