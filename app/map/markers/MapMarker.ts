import type { Coordinates } from '@/core/distance/Coordinates';

/** A marker reports its presses to these callbacks of the map. */
export type MarkerPressHandlers = {
  onSingleMarkerPress?: (itemID: number, location: Coordinates) => void;
  onMultipleMarkerPress?: (itemsIDs: readonly number[], location: Coordinates) => void;
};

/** This is what `ItemsMap` needs of a marker. A plain record will do. */
export interface MapMarker {
  readonly id: number | string;
  readonly location: Coordinates;
  /** Screen readers announce the pin by this name. */
  readonly label?: string;
  /** This is an icon name or an image URL. */
  readonly icon?: string | null;
  /** The pin shows a text in place of its icon. */
  readonly text?: string;
  readonly color?: string;
  isSelected?(selectedItemID: number | undefined): boolean;
  /** Returns the action to run on a press. */
  onPressCallback?(map: MarkerPressHandlers): () => void;
}
