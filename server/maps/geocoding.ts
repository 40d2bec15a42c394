/*
 * Turns coordinates into addresses by looking up the nearest house in the demo streets. The first
 * result is that house, and the areas around it follow, taken from the same region list that the
 * place search uses.
 */
import { metresBetween } from '../demo/geography/distance';
import { houseOn, nearestAddress } from '../demo/geography/streets';
import { router } from '../http/Context';
import { queryOf } from '../http/query';
import {
  areaComponents,
  component,
  geometryOf,
  MAX_METRES_FROM_STREET,
  pointFrom,
  secondaryText,
} from './responseParts';
import { regionSpots } from './spots';

/** These routes emulate the geocoding API. Results go from the street address to the city. */
export const geocodingRoutes = router().get('/maps/api/geocode/json', (c) => {
  // `address` is parsed as coordinates too, so both parameters take "lat,lng" and `address` wins.
  const point = pointFrom(queryOf(c).get('address') ?? queryOf(c).get('latlng'));
  const address = point && nearestAddress(point);
  // The nearest address can still be far away, so the distance limit turns points outside the city
  // into an empty result.
  if (!point || !address || metresBetween(point, address) > MAX_METRES_FROM_STREET) {
    return c.json({ status: 'ZERO_RESULTS', results: [] });
  }
  const { street, number } = address;
  const { city, district } = street;
  const areas = areaComponents(street);
  // A region counts if it has the same city and either no district or the street's own. Of the
  // neighborhoods, only the street's quarter stays. `reverse` relies on `regionSpots` listing wide
  // areas before narrow ones.
  const results = [
    {
      types: ['street_address'],
      formatted_address: `${houseOn(street.name, number)}, ${district?.postalCode ?? city.postalCode} ${secondaryText({ city })}`,
      address_components: [
        component(['street_number'], String(number)),
        component(['route'], street.name),
        ...areas,
      ],
      geometry: geometryOf(address),
    },
    ...regionSpots
      .filter((spot) => spot.city === city && (!spot.district || spot.district === district))
      .filter(({ types, id }) => !types.includes('neighborhood') || id === street.quarter.id)
      .reverse()
      .map((spot) => ({
        types: spot.types,
        formatted_address: `${spot.name}, ${secondaryText(spot)}`,
        address_components: areaComponents(spot),
        geometry: geometryOf(spot.at(1)),
      })),
  ];
  return c.json({ status: 'OK', results });
});
