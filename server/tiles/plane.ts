/** The city is laid out on a plane, in metres east and north of its centre. */
import { CITY_CENTRE } from '../demo/geography/centre';
import type { Point } from '../demo/geography/quarters';
import type { Random } from '../demo/Random';

export type XY = [x: number, y: number];
type Segment = [from: XY, to: XY];

const METRES_PER_LATITUDE = 111_195;
const METRES_PER_LONGITUDE = METRES_PER_LATITUDE * Math.cos((CITY_CENTRE.lat * Math.PI) / 180);

export const toPlane = ({ lat, lng }: Point): XY => [
  (lng - CITY_CENTRE.lng) * METRES_PER_LONGITUDE,
  (lat - CITY_CENTRE.lat) * METRES_PER_LATITUDE,
];

export const toLongitudeLatitude = ([x, y]: XY) => [
  CITY_CENTRE.lng + x / METRES_PER_LONGITUDE,
  CITY_CENTRE.lat + y / METRES_PER_LATITUDE,
];

export const interpolate = (a: XY, b: XY, share: number): XY => [
  a[0] + (b[0] - a[0]) * share,
  a[1] + (b[1] - a[1]) * share,
];

export const distance = (a: XY, b: XY) => Math.hypot(b[0] - a[0], b[1] - a[1]);

const edgesOf = (ring: XY[]) =>
  ring.map((point, i): Segment => [point, ring[(i + 1) % ring.length] ?? point]);

export const segmentsOf = (line: XY[]) => edgesOf(line).slice(0, -1);

const signedArea = (ring: XY[]) =>
  edgesOf(ring).reduce((sum, [a, b]) => sum + a[0] * b[1] - b[0] * a[1], 0) / 2;

export const middleOf = (ring: XY[]) =>
  ring.reduce((mean, point, i) => interpolate(mean, point, 1 / (i + 1)));

/** A point is inside a ring when a ray from it crosses the ring's edges an odd number of times. */
const isEnclosed = (edges: Segment[], [x, y]: XY) =>
  edges.filter(([a, b]) => a[1] > y !== b[1] > y && x < a[0] + ((y - a[1]) * (b[0] - a[0])) / (b[1] - a[1]))
    .length %
    2 ===
  1;

export const contains = (ring: XY[], point: XY) => isEnclosed(edgesOf(ring), point);

const BAND_HEIGHT = 100;

/** Returns a test for "inside one of the rings". It indexes their edges by latitude, as it runs for every few metres. */
export const coveredBy = (rings: XY[][]) => {
  const bandOf = ([, y]: XY) => Math.floor(y / BAND_HEIGHT);
  const ringsByBand = new Map<number, Segment[][]>();
  return (point: XY) => {
    const band = bandOf(point);
    const crossing =
      ringsByBand.get(band) ??
      rings
        .map((ring) => edgesOf(ring).filter(([a, b]) => (bandOf(a) - band) * (bandOf(b) - band) <= 0))
        .filter((edges) => edges.length > 0);
    ringsByBand.set(band, crossing);
    return crossing.some((edges) => isEnclosed(edges, point));
  };
};

const cutCorners = (segments: Segment[]) =>
  segments.flatMap(([a, b]) => [interpolate(a, b, 0.25), interpolate(a, b, 0.75)]);

/** Chaikin's algorithm rounds the corners. */
export const smoothRing = (ring: XY[], passes: number): XY[] =>
  passes === 0 ? ring : smoothRing(cutCorners(edgesOf(ring)), passes - 1);

export const smoothLine = (line: XY[], passes = 3): XY[] =>
  passes === 0
    ? line
    : smoothLine([...line.slice(0, 1), ...cutCorners(segmentsOf(line)), ...line.slice(-1)], passes - 1);

/** Returns the parallel on the left of a line, or on its right for negative metres. */
export const offsetLine = (line: XY[], metres: number) =>
  line.map((point, i): XY => {
    const [before, after] = [line[i - 1] ?? point, line[i + 1] ?? point];
    const scale = metres / distance(before, after);
    return [point[0] - (after[1] - before[1]) * scale, point[1] + (after[0] - before[0]) * scale];
  });

export const bufferLine = (line: XY[], width: number) => [
  ...offsetLine(line, width / 2),
  ...offsetLine(line, -width / 2).reverse(),
];

/** Returns the part of a convex ring where `side` is positive, and the line along which it was cut. */
const clip = (ring: XY[], side: (point: XY) => number) => {
  const kept: XY[] = [];
  const cut: XY[] = [];
  for (const [a, b] of edgesOf(ring)) {
    const [from, to] = [side(a), side(b)];
    if (from >= 0) kept.push(a);
    if (from >= 0 === to >= 0) continue;
    const crossing = interpolate(a, b, from / (from - to));
    kept.push(crossing);
    cut.push(crossing);
  }
  return { kept, cut };
};

/** Moves the edges of a convex ring inwards. */
export const inset = (ring: XY[], metres: number) => {
  const orientation = Math.sign(signedArea(ring));
  return edgesOf(ring).reduce((rest, [a, b]) => {
    const scale = orientation / distance(a, b);
    return clip(rest, ([x, y]) => ((b[0] - a[0]) * (y - a[1]) - (b[1] - a[1]) * (x - a[0])) * scale - metres)
      .kept;
  }, ring);
};

/** Cuts a convex ring across its longest edge until the pieces have about the given area: blocks, then houses. */
export const subdivide = (
  ring: XY[],
  pieceArea: number,
  random: Random,
  onCut?: (cut: XY[], dividedArea: number) => void,
): XY[][] => {
  if (ring.length < 3) return [];
  const area = Math.abs(signedArea(ring));
  if (area < pieceArea * random.between(0.7, 1.4)) return [ring];

  const [a, b] = edgesOf(ring).reduce((longest, edge) =>
    distance(...edge) > distance(...longest) ? edge : longest,
  );
  const origin = interpolate(a, b, random.between(0.38, 0.62));
  const angle = Math.atan2(b[1] - a[1], b[0] - a[0]) + random.between(-0.07, 0.07);
  const side = ([x, y]: XY) => (x - origin[0]) * Math.cos(angle) + (y - origin[1]) * Math.sin(angle);
  const halves = [clip(ring, side), clip(ring, (point) => -side(point))] as const;
  onCut?.(halves[0].cut, area);
  return halves.flatMap(({ kept }) => subdivide(kept, pieceArea, random, onCut));
};
