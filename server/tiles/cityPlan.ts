/*
 * Plans the demo city as shapes on a flat plane in metres, with the centre at [0, 0]. Outlines and
 * rivers are first projected and smoothed. The suburbs then fill the town around the parks,
 * quarters and rivers, while the quarters are split into blocks along their named streets.
 * planCity gathers the results by geometry and layer, and cutTile turns them into map tiles. Each
 * of the two planners draws from its own seeded Random, so the order of its draws shapes the
 * layout.
 */
import { buildPlaces } from '../catalogue/demo/buildPlaces';
import { type Quarter, quarters } from '../demo/geography/quarters';
import { corners, streets } from '../demo/geography/streets';
import { Random } from '../demo/Random';
import { lakes, type Outline, parks, ringRoad, rivers, town, towns } from './landscape';
import {
  bufferLine,
  contains,
  coveredBy,
  distance,
  inset,
  interpolate,
  middleOf,
  offsetLine,
  segmentsOf,
  smoothLine,
  smoothRing,
  subdivide,
  toPlane,
  type XY,
} from './plane';

/** `kind` is a class of the OpenMapTiles schema. */
export type Shape = { kind?: string; name?: string; points: XY[] };

/** Areas are in square metres. */
const AREAS = { district: 1_500_000, suburbanBlock: 30_000, block: 13_000, villa: 1800, house: 1100 };
/** Beyond this many metres from the centre, the suburbs have streets but no houses. */
const HOUSES_RADIUS = 2500;
const MAIN_STREET = /^(Quai|Cours|Avenue|Boulevard|Grande|Route)/;
/**
 * The space at the end demands a whole word: "Parc Central" matches, "Parcours" doesn't.
 */
const GARDEN = /^(Parc|Jardin|Square|Clos|Arboretum) /;

const onPlane = (outline: Outline) => outline.map(([lat, lng]) => toPlane({ lat, lng }));
const ofKind =
  (kind: string) =>
  (points: XY[]): Shape => ({ kind, points });

/**
 * The smoothed centre lines are computed once, so that the water, the quays and the blocked bands
 * along the rivers follow the same curve.
 */
const courses = rivers.map((river) => ({ ...river, line: smoothLine(onPlane(river.course)) }));

export const waters = [
  ...courses.map(({ line, metresWide }) => bufferLine(line, metresWide)),
  ...lakes.map((lake) => smoothRing(onPlane(lake), 3)),
];

/** Returns the stretches of a line that aren't blocked. */
const freeStretches = (line: XY[], isBlocked: (point: XY) => boolean) =>
  segmentsOf(line).flatMap(([from, to]) => {
    const stretches: XY[][] = [];
    // Samples lie at most 8 m apart: a segment of 100 m gets 13 steps of about 7.7 m. A segment
    // without length gets 0 steps and yields nothing.
    const steps = Math.ceil(distance(from, to) / 8);
    let start: XY | undefined;
    for (let step = 0; step <= steps; step++) {
      const point = interpolate(from, to, step / steps);
      // The last step never opens a stretch, it only closes one at the segment's end. With 4 steps
      // and only sample 2 blocked, the stretches run from 0 to 2 and from 3 to 4, so a stretch
      // ends on the first blocked sample.
      if (step < steps && !isBlocked(point)) start ??= point;
      else if (start) {
        stretches.push([start, point]);
        start = undefined;
      }
    }
    return stretches;
  });

/** Fills the town with streets and scattered houses, wherever no quarter, park or river is in the way. */
const planSuburbs = (outline: XY[], obstacles: XY[][]) => {
  const random = new Random('suburbs');
  const isBlocked = coveredBy([
    ...obstacles,
    ...courses.map(({ line, metresWide }) => bufferLine(line, metresWide + 32)),
  ]);
  const roads: Shape[] = [];
  const addRoad = (line: XY[], kind: string) =>
    roads.push(...freeStretches(line, isBlocked).map(ofKind(kind)));

  const blocks = subdivide(outline, AREAS.suburbanBlock, random, (cut, area) =>
    addRoad(cut, area > AREAS.district ? 'secondary' : 'minor'),
  );
  // Quays run 19 m outside the water on both banks. The blocked band is only 32 m wider than the
  // river in total, 16 m a side, so it doesn't swallow them. For a river of 60 m, that is 49 m
  // against 46 m from the centre line.
  const quays = courses.flatMap(({ line, metresWide }) =>
    [-1, 1].flatMap((bank) => segmentsOf(offsetLine(line, bank * (metresWide / 2 + 19)))),
  );
  for (const quay of quays) if (quay.every((end) => contains(outline, end))) addRoad(quay, 'minor');

  const houses = blocks
    .filter((block) => distance(middleOf(block), [0, 0]) < HOUSES_RADIUS)
    .flatMap((block) => subdivide(inset(block, 12), AREAS.villa, random))
    .filter((plot) => random.chance(0.45) && !plot.some(isBlocked))
    .map((plot) => inset(plot, 4));
  return { roads, houses };
};

/** Returns the four-cornered cells between a quarter's named streets. */
const cellsOf = (quarter: Quarter) => {
  // This relies on the streets of a quarter being listed with those of `along` first; the slice
  // drops the rest, which cross them.
  const rows = streets
    .filter((street) => street.quarter === quarter)
    .slice(0, quarter.along.length)
    .map((street) => street.corners.map(toPlane));
  // After slice(1), index `row` points at the street before `south` in the full list. Two corners
  // of that street followed by east and west of this one make a ring that doesn't cross itself.
  // Three streets with 4 corners each give 2 × 3 = 6 cells.
  return rows
    .slice(1)
    .flatMap((south, row) =>
      segmentsOf(south).map(([west, east], column) => [
        ...(rows[row]?.slice(column, column + 2) ?? []),
        east,
        west,
      ]),
    );
};

/** Divides the quarters into blocks. Each becomes a garden, or a ring of houses around a courtyard. */
const planQuarters = () => {
  const random = new Random('quarters');
  const gardenAddresses = buildPlaces(new Date())
    .filter(({ translations }) => GARDEN.test(translations[0]?.name ?? ''))
    .map(({ address }) => toPlane(address));
  const lanes: XY[][] = [];
  const gardens: XY[][] = [];
  const houses: XY[][] = [];

  const blocks = quarters
    .flatMap(cellsOf)
    .flatMap((cell) => subdivide(cell, AREAS.block, random, (cut) => lanes.push(cut)));
  for (const block of blocks) {
    // A block that holds a garden's address takes no draw, because || stops there. Adding such a
    // place thus shifts the draws for the blocks after it.
    if (gardenAddresses.some((address) => contains(block, address)) || random.chance(0.035)) {
      gardens.push(inset(block, 6));
      continue;
    }
    // Houses start 9 m inside the block and the courtyard 26 m inside, which leaves a ring about
    // 17 m deep. A plot is judged by its middle, so it may reach a little into the courtyard.
    const courtyard = inset(block, 26);
    houses.push(
      ...subdivide(inset(block, 9), AREAS.house, random).filter(
        (plot) => !contains(courtyard, middleOf(plot)),
      ),
    );
  }
  return { lanes, gardens, houses };
};

/** Returns the streets that addresses and directions use, with the bridges and avenues between the quarters. */
export const namedStreets = (): Shape[] => {
  // The corner objects themselves are the keys, so `from` and `to` must be the same objects as in
  // the streets, not copies.
  const quarterOf = new Map(
    streets.flatMap((street) => street.corners.map((corner) => [corner, street.quarter.id])),
  );
  // The strict comparison drops ways within a quarter and keeps one direction of those between
  // two: from "a" to "b" passes, from "b" to "a" doesn't. A way must therefore be recorded at the
  // corner whose quarter ID sorts first.
  const links = corners.flatMap((from) =>
    from.ways
      .filter(({ to }) => (quarterOf.get(from) ?? '') < (quarterOf.get(to) ?? ''))
      .map(({ to, street }) => ({ kind: 'primary', name: street, points: [from, to].map(toPlane) })),
  );
  return [
    ...streets.map(({ name, corners: line }) => ({
      kind: MAIN_STREET.test(name) ? 'primary' : 'tertiary',
      name,
      points: line.map(toPlane),
    })),
    ...links,
  ];
};

/** Lays out the demo city in the layers of the OpenMapTiles schema, so that one style renders it and real streets. */
export const planCity = () => {
  const townOutline = smoothRing(onPlane(town), 1);
  const quarterOutlines = quarters.map((quarter) => onPlane(quarter.corners));
  const parkOutlines = parks.map((park) => smoothRing(onPlane(park), 1));
  // Quarters count as obstacles here because planQuarters fills them with its own lanes and
  // houses.
  const suburbs = planSuburbs(townOutline, [...parkOutlines, ...quarterOutlines]);
  const { lanes, gardens, houses } = planQuarters();

  // The group decides the geometry in cutTile: areas become polygons, lines line strings and
  // points single positions. The keys inside a group become the layer names. Rings stay open here,
  // as cutTile repeats the first point to close them.
  return {
    areas: {
      landuse: [townOutline, ...quarterOutlines].map(ofKind('residential')),
      landcover: [...parkOutlines, ...gardens].map(ofKind('grass')),
      water: waters.map(ofKind('river')),
      building: [...suburbs.houses, ...houses].map((points) => ({ points })),
    },
    lines: {
      waterway: courses.map(({ name, line }) => ({ kind: 'river', name, points: line })),
      transportation: [
        ...suburbs.roads,
        ...lanes.map(ofKind('minor')),
        ...namedStreets(),
        { kind: 'motorway', points: smoothLine(onPlane(ringRoad)) },
      ],
    },
    points: {
      place: [
        ...towns.map(([name, lat, lng]) => ({ kind: 'city', name, points: [toPlane({ lat, lng })] })),
        ...quarters.map(({ name, corners: outline }) => ({
          kind: 'suburb',
          name,
          points: [middleOf(onPlane(outline))],
        })),
      ],
    },
  } satisfies Record<string, Record<string, Shape[]>>;
};
