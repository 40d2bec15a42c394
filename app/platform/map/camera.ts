/** These functions convert between regions and cameras in the Web Mercator projection. */

export type Point = { latitude: number; longitude: number };
/** The deltas are the visible span in degrees. */
export type Region = Point & { latitudeDelta?: number; longitudeDelta?: number };
export type Edges = { top: number; right: number; bottom: number; left: number };
export type Size = { width: number; height: number };
export type Camera = { center: Point; zoom: number };

/** A tile is this many points wide, and at zoom 0 one tile holds the world. */
export const TILE_SIZE = 512;
export const MIN_ZOOM = 2;
export const MAX_ZOOM = 19;
/** A single point has no extent, so a fit needs a limit. */
const MAX_FIT_ZOOM = 16;
const NO_EDGES: Edges = { top: 0, right: 0, bottom: 0, left: 0 };

const RADIANS = Math.PI / 180;

/** Projected coordinates are fractions of the world's width. */
const projectLongitude = (longitude: number) => longitude / 360;
const projectLatitude = (latitude: number) => Math.asinh(Math.tan(latitude * RADIANS)) / (2 * Math.PI);
const unprojectLatitude = (y: number) => Math.atan(Math.sinh(y * 2 * Math.PI)) / RADIANS;

/** This many degrees of latitude are as long on the screen as one degree of longitude. */
const aspectAt = (latitude: number) => Math.cos(latitude * RADIANS);

const zoomToShow = (spanX: number, spanY: number, { width, height }: Size) =>
  Math.max(MIN_ZOOM, Math.min(MAX_ZOOM, Math.log2(Math.min(width / spanX, height / spanY) / TILE_SIZE)));

export const sizeInside = ({ width, height }: Size, { top, right, bottom, left }: Edges): Size => ({
  width: Math.max(1, width - left - right),
  height: Math.max(1, height - top - bottom),
});

/** A region without deltas keeps the current zoom. */
export const cameraForRegion = (
  { latitude, longitude, latitudeDelta, longitudeDelta }: Region,
  size: Size,
  currentZoom = MAX_FIT_ZOOM,
): Camera => ({
  center: { latitude, longitude },
  zoom:
    latitudeDelta && longitudeDelta
      ? zoomToShow(longitudeDelta / 360, latitudeDelta / aspectAt(latitude) / 360, size)
      : currentZoom,
});

export const regionOfCamera = ({ center, zoom }: Camera, { width, height }: Size): Required<Region> => {
  const degreesPerPoint = 360 / (TILE_SIZE * 2 ** zoom);
  return {
    ...center,
    latitudeDelta: height * degreesPerPoint * aspectAt(center.latitude),
    longitudeDelta: width * degreesPerPoint,
  };
};

const MAX_MARGIN_SHARE = 0.6;

/** On a small map the margins shrink, because the points would have to fit into the little that is left. */
const marginsWithin = ({ width, height }: Size, { top, right, bottom, left }: Edges): Edges => {
  const scaleX = Math.min(1, (MAX_MARGIN_SHARE * width) / (left + right));
  const scaleY = Math.min(1, (MAX_MARGIN_SHARE * height) / (top + bottom));
  return { top: top * scaleY, right: right * scaleX, bottom: bottom * scaleY, left: left * scaleX };
};

/** Returns the closest camera that shows all the points, of which there must be at least one. */
export const cameraAround = (points: readonly Point[], size: Size, edges = NO_EDGES): Camera => {
  const margins = marginsWithin(size, edges);
  const xs = points.map(({ longitude }) => projectLongitude(longitude));
  const ys = points.map(({ latitude }) => projectLatitude(latitude));
  const [west, east, south, north] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const zoom = Math.min(MAX_FIT_ZOOM, zoomToShow(east - west, north - south, sizeInside(size, margins)));

  const worldSize = TILE_SIZE * 2 ** zoom;
  const x = (west + east + (margins.right - margins.left) / worldSize) / 2;
  const y = (south + north + (margins.top - margins.bottom) / worldSize) / 2;
  return { center: { latitude: unprojectLatitude(y), longitude: x * 360 }, zoom };
};
