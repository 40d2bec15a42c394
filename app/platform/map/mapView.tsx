import type { ReactElement, ReactNode, Ref } from 'react';

import type { Edges, Point, Region } from './camera';
import type { MapStyleRule } from './mapLayers';

export type FitOptions = {
  /** The margins add to the map's insets. */
  edgePadding?: Edges;
  /** This is true by default. */
  animated?: boolean;
};

export type MapViewHandle = {
  /** A region without deltas keeps the zoom. */
  animateToRegion(region: Region): void;
  fitToCoordinates(points: readonly Point[], options?: FitOptions): void;
};

export type MapViewProps = {
  ref?: Ref<MapViewHandle>;
  /** Screen readers announce the map by this name. */
  label: string;
  /** This is the root of a vector tile service in the OpenMapTiles schema, with a trailing slash. */
  tilesURL: string;
  mapStyle: readonly MapStyleRule[];
  /** Later changes don't move the map. */
  startRegion: Required<Region>;
  /** Regions refer to the area inside these insets. */
  insets: Edges;
  /** The wheel scrolls the form around the map, and zooms only while the map has the focus. */
  isInForm: boolean;
  onReady: () => void;
  /** From now on, moves fit the map's new size. */
  onResize: () => void;
  /** A press on a pin is not a press on the map. */
  onPress: (point: Point) => void;
  onPanDrag: () => void;
  onRegionChangeComplete: (region: Required<Region>) => void;
  /** These are pins and lines. */
  children?: ReactNode;
};

export type MapPinProps = {
  coordinates: Point;
  /** This point of the content lies on the coordinates. */
  anchor: 'bottom' | 'center';
  label?: string;
  selected?: boolean;
  zIndex: number;
  /** Without it the pin is only an image. */
  onPress?: () => void;
  children: ReactElement;
};

export type MapLineProps = { points: readonly Point[]; color: string; width: number };

export declare const MapView: (props: MapViewProps) => ReactNode;
export declare const MapPin: (props: MapPinProps) => ReactNode;
export declare const MapLine: (props: MapLineProps) => ReactNode;
