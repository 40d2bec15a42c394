/*
 * Turns the quarters into a graph of corners and a list of streets, and finds houses on them. The
 * graph is built once, on load: each quarter becomes a grid, its neighbouring corners are joined,
 * and then the links join the quarters. Corners are shared objects, compared by identity, so a
 * street, the exported lists and a route all mean the same ones. Houses are not stored; a position
 * along a street gives the number, and a number gives the position.
 */
import { Random } from '../Random';
import { slugOf } from '../slugOf';
import { type City, type District, findCity } from './cities';
import { metresBetween } from './distance';
import { links, type Point, type Quarter, quarters } from './quarters';

/** A corner is a node of the street graph. */
export type Corner = Point & { ways: { to: Corner; street: string; metres: number }[] };

type Street = { name: string; quarter: Quarter; city: City; district?: District; corners: Corner[] };
export type Address = Point & { street: Street; number: number };

const METRES_PER_HOUSE = 12;

export const between = (a: Point, b: Point, share: number): Point => ({
  lat: a.lat + (b.lat - a.lat) * share,
  lng: a.lng + (b.lng - a.lng) * share,
});

/**
 * Ways are added at both ends, so routes can go in either direction.
 */
const join = (a: Corner, b: Corner, street: string) => {
  const metres = metresBetween(a, b);
  a.ways.push({ to: b, street, metres });
  b.ways.push({ to: a, street, metres });
};

const layOut = (quarter: Quarter): { corners: Corner[]; streets: Street[] } => {
  // One generator per quarter keeps a change in one from moving the corners of the others.
  const random = new Random(quarter.id);
  const [northWest, northEast, southEast, southWest] = quarter.corners.map(([lat, lng]) => ({ lat, lng }));
  const city = findCity(quarter.cityID);
  if (!northWest || !northEast || !southEast || !southWest || !city)
    throw new Error(`${quarter.id} is incomplete`);

  const last = { along: quarter.along.length - 1, across: quarter.across.length - 1 };
  // The jitter keeps the grid from looking artificial.
  const bent = (index: number, end: number) =>
    index === 0 || index === end ? index / end : (index + random.between(-0.2, 0.2)) / end;
  const grid = quarter.along.map((_, row) =>
    quarter.across.map((__, column): Corner => {
      // Both ends are bent anew for every corner, so an inner street is not a straight line. On
      // the outer edges `bent` draws nothing and stays exact.
      const west = between(northWest, southWest, bent(row, last.along));
      const east = between(northEast, southEast, bent(row, last.along));
      return { ...between(west, east, bent(column, last.across)), ways: [] };
    }),
  );

  const district = city.districts.find(({ id }) => id === quarter.districtID);
  const street = (name: string, corners: Corner[]): Street => {
    corners.slice(1).forEach((corner, index) => {
      // `slice(1)` shifts the index by one, so this is the corner before.
      const previous = corners[index];
      if (previous) join(previous, corner, name);
    });
    return { name, quarter, city, district, corners };
  };
  return {
    corners: grid.flat(),
    streets: [
      ...quarter.along.map((name, row) => street(name, grid[row] ?? [])),
      ...quarter.across.map((name, column) =>
        street(
          name,
          grid.flatMap((row) => row[column] ?? []),
        ),
      ),
    ],
  };
};

const laidOut = new Map(quarters.map((quarter) => [quarter.id, layOut(quarter)]));

export const corners: Corner[] = [...laidOut.values()].flatMap((quarter) => quarter.corners);
export const streets: Street[] = [...laidOut.values()].flatMap((quarter) => quarter.streets);

/**
 * The first of equally near points wins, and an empty list throws.
 */
export const nearest = <T extends Point>(points: T[], to: Point): T => {
  const [first, ...others] = points;
  if (!first) throw new Error('There is no point to choose from.');
  return others.reduce(
    (best, point) => (metresBetween(point, to) < metresBetween(best, to) ? point : best),
    first,
  );
};

// Links come last, because they need all the grids. They add ways for routes but no `Street`, so
// no house stands on a bridge.
for (const { name, between: ends, near } of links) {
  const [a, b] = ends.map((id) => nearest(laidOut.get(id)?.corners ?? [], { lat: near[0], lng: near[1] }));
  if (a && b) join(a, b, name);
}

/** The street type is in lower case after a house number: "12 rue des Quatre-Vents". */
export const houseOn = (streetName: string, number: number | string): string =>
  `${number} ${streetName.charAt(0).toLowerCase()}${streetName.slice(1)}`;

/** Finds the street that a name ends with, as in "Le Comptoir des Navettes". */
export const streetInName = (name: string): Street | undefined =>
  streets.find((street) => {
    const itsOwnWord = street.name.split(/[ ’]/).at(-1) ?? '';
    // The hyphens in front stop a match that starts inside a longer word.
    return `-${slugOf(name)}`.endsWith(`-${slugOf(itsOwnWord)}`);
  });

const lengthsOf = (street: Street) =>
  street.corners.slice(1).map((corner, index) => metresBetween(street.corners[index] ?? corner, corner));

/** Returns the house at a fraction of the street's length. Odd and even numbers are on opposite sides. */
export const addressAt = (street: Street, share: number): Address => {
  const lengths = lengthsOf(street);
  const metres = lengths.reduce((sum, length) => sum + length, 0) * share;
  let rest = metres;
  let block = 0;
  // With blocks of 100 m and 80 m, a share of 0.75 is 135 m: 35 m into the second block, at number
  // 12. The last block is left out, so that rounding cannot lead past the end.
  for (const length of lengths.slice(0, -1)) {
    if (rest <= length) break;
    rest -= length;
    block += 1;
  }
  const from = street.corners[block];
  const to = street.corners[block + 1];
  if (!from || !to) throw new Error(`${street.name} has no houses.`);
  const number = 1 + Math.floor(metres / METRES_PER_HOUSE);
  const point = between(from, to, rest / (lengths[block] ?? 1));
  const side = number % 2 ? 0.00006 : -0.00006;
  return {
    street,
    number,
    lat: Number((point.lat + side).toFixed(6)),
    lng: Number((point.lng + side).toFixed(6)),
  };
};

/** A number beyond the end of the street gives its last house. */
export const addressAtNumber = (street: Street, number: number): Address => {
  const length = lengthsOf(street).reduce((sum, one) => sum + one, 0);
  // Half a house is taken off to aim at the middle of its 12 m: number 5 is at 54 m, and
  // `addressAt` gives 1 + 4 = 5 again.
  return addressAt(street, Math.min(1, ((number - 0.5) * METRES_PER_HOUSE) / length));
};

/** Returns the address nearest to a point. */
export const nearestAddress = (point: Point): Address => {
  // Only the streets that cross at the nearest corner are searched, not the whole city.
  const corner = nearest(corners, point);
  const houses = streets
    .filter((street) => street.corners.includes(corner))
    .flatMap((street) =>
      Array.from({ length: addressAt(street, 1).number }, (_, index) => addressAtNumber(street, index + 1)),
    );
  return nearest(houses, point);
};
