import type { Coordinates } from '@/core/distance/Coordinates';

/** The home screen gives these commands to map mode. */
export type MapModeHandle = {
  showMarkers(): void;
  hideMarkers(): void;
  fitToMarkers(): void;
  /** Drops the selection, and closes the overlay above it. */
  closeCarousel(): void;
  animateToRegion(point: Coordinates): void;
  /** The map may know a newer position than `position`. */
  centerToUserCurrentLocation(position: Coordinates): void;
  /** Tells whether the point is in view while no item is selected. */
  isShowing(point: Coordinates): boolean;
};
