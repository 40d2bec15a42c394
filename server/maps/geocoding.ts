import { metresBetween } from '../demo/geography/distance';
import { houseOn, nearestAddress } from '../demo/geography/streets';
import { feature } from '../http/Context';
import { queryOf } from '../http/query';
import { areaComponents, around, component, EDGE_OF_THE_MAP, geometryOf, pointFrom } from './answerParts';
import { regionSpots } from './spots';

/** Answers like the geocoding service: from the house to the whole city. */
export const geocoding = feature().get('/maps/api/geocode/json', (c) => {
  const point = pointFrom(queryOf(c).get('address') ?? queryOf(c).get('latlng'));
  const address = point && nearestAddress(point);
  if (!point || !address || metresBetween(point, address) > EDGE_OF_THE_MAP) {
    return c.json({ status: 'ZERO_RESULTS', results: [] });
  }
  const { street, number } = address;
  const { city, district } = street;
  const areas = areaComponents(street);
  const results = [
    {
      types: ['street_address'],
      formatted_address: `${houseOn(street.name, number)}, ${district?.postalCode ?? city.postalCode} ${around({ city })}`,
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
        formatted_address: `${spot.name}, ${around(spot)}`,
        address_components: areaComponents(spot),
        geometry: geometryOf(spot.at(1)),
      })),
  ];
  return c.json({ status: 'OK', results });
});
