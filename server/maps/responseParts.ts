/*
 * Shapes cities, districts and points into the address components, labels and geometry of map
 * responses, and parses a point from text.
 */
import type { City, District } from '../demo/geography/cities';
import type { Point } from '../demo/geography/quarters';

export const component = (types: string[], name: string, shortName = name) => ({
  types,
  long_name: name,
  short_name: shortName,
});

/**
 * A district adds a component in front, and its postal code, if it has one, replaces the city's.
 */
export const areaComponents = ({ city, district }: { city: City; district?: District }) => [
  ...(district ? [component(['sublocality', 'political'], district.name)] : []),
  component(['locality', 'political'], city.name),
  component(['country', 'political'], city.country.name, city.country.alpha_2),
  component(['postal_code'], district?.postalCode ?? city.postalCode),
];

/** The secondary text distinguishes results with the same name. */
export const secondaryText = ({ city, name }: { city: City; name?: string }) =>
  name === city.name ? city.country.name : `${city.name}, ${city.country.name}`;

export const geometryOf = ({ lat, lng }: Point) => ({ location: { lat, lng } });

/**
 * "45.76,4.83" gives latitude 45.76 and longitude 4.83, while null, an empty text or a missing
 * half gives undefined.
 */
export const pointFrom = (text: string | null): Point | undefined => {
  const [lat, lng] = (text ?? '').split(',').map(Number.parseFloat);
  // The sum is finite only if both numbers are, so one check rejects NaN and Infinity in either.
  return lat !== undefined && lng !== undefined && Number.isFinite(lat + lng) ? { lat, lng } : undefined;
};

/** A point farther than this from every street has no street address. */
export const MAX_METRES_FROM_STREET = 5000;
