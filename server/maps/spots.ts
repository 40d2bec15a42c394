/*
 * Derives the spots of the address search from the demo streets and cities. A street places a
 * house number along itself, whereas a city, neighbourhood or district answers any number with the
 * middle of its streets' corners. Callers can therefore ask `at` of each kind alike.
 */
import { cities, type City, type District } from '../demo/geography/cities';
import type { Point } from '../demo/geography/quarters';
import { addressAtNumber, streets } from '../demo/geography/streets';

/** A spot is a result of the address search: a street, a district or the city. */
export type Spot = {
  id: string;
  name: string;
  types: string[];
  city: City;
  district?: District;
  at: (number: number) => Point;
};

/**
 * This is a plain mean, so corners at latitudes 45 and 47 give 46. The list mustn't be empty, as 0
 * / 0 is NaN.
 */
const middleOf = (corners: Point[]): Point => ({
  lat: corners.reduce((sum, { lat }) => sum + lat, 0) / corners.length,
  lng: corners.reduce((sum, { lng }) => sum + lng, 0) / corners.length,
});

/**
 * The id holds the street's position, so reordering `streets` changes it.
 */
export const streetSpots = streets.map((street, index): Spot => ({
  id: `street-${index}`,
  name: street.name,
  types: ['route', 'geocode'],
  city: street.city,
  district: street.district,
  at: (number) => addressAtNumber(street, number),
}));

const cornersWhere = (matches: (street: (typeof streets)[number]) => boolean) =>
  streets.filter(matches).flatMap((street) => street.corners);

export const regionSpots = cities.flatMap((city): Spot[] => {
  const corners = cornersWhere((street) => street.city === city);
  // A city without streets has no corners to average, so it yields no spots, not even for its
  // districts.
  if (corners.length === 0) return [];
  // The set keeps one entry for each quarter object, however many of its streets lack a district.
  const neighbourhoods = new Set(
    streets.filter((street) => street.city === city && !street.district).map(({ quarter }) => quarter),
  );
  return [
    {
      id: `city-${city.id}`,
      name: city.name,
      types: ['locality', 'political'],
      city,
      at: () => middleOf(corners),
    },
    ...[...neighbourhoods].map((quarter): Spot => {
      const at = middleOf(cornersWhere((street) => street.quarter === quarter));
      return {
        id: quarter.id,
        name: quarter.name,
        types: ['neighborhood', 'political'],
        city,
        at: () => at,
      };
    }),
    ...city.districts.map((district): Spot => {
      const at = middleOf(cornersWhere((street) => street.district === district));
      return {
        id: `district-${district.id}`,
        name: district.name,
        types: ['sublocality', 'political'],
        city,
        district,
        at: () => at,
      };
    }),
  ];
});
