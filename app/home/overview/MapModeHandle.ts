import type { Coordinates } from '@/core/distance/Coordinates';

/** The home screen gives these commands to map mode. */
export type MapModeHandle = {
  showMarkers(): void;
  hideMarkers(): void;
  fitToMarkers(): void;
  closeCarousel(): void;
  clearSelectedItem(): void;
  animateToRegion(point: Coordinates): void;
  centerToUserCurrentLocation(): void;
};
