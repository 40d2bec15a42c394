/*
 * Pins down how a place with typed address components becomes flat form values, and what comes out
 * without a place.
 */
import { parsePlacesResult } from './parsePlacesResult';

/**
 * The kind comes second in `types`, so looking at the first type alone would find nothing.
 */
const part = (type: string, short_name: string, long_name = short_name) => ({
  types: ['political', type],
  short_name,
  long_name,
});

test('reads an address, of which the first part of each kind counts', () => {
  // The city comes from the long name and the district from the short one, both normalised.
  // Coordinates become texts with six decimals: -4.01234567 gives "-4.012346".
  const place = {
    address_components: [
      part('route', 'Rue É. Picard'),
      part('route', 'Other'),
      part('locality', 'ABJ', 'Abidjan-Nord'),
      part('sublocality', 'Trëichville', 'Commune'),
      part('country', 'CI', 'Côte d’Ivoire'),
      part('postal_code', '01 BP'),
    ],
    geometry: { location: { lat: 5.1, lng: -4.01234567 } },
  };
  expect(parsePlacesResult(place)).toEqual({
    street: 'Rue É. Picard',
    selectedCountry: 'CI',
    cityName: 'abidjan-nord',
    districtName: 'treichville',
    postalCode: '01 BP',
    latitude: '5.100000',
    longitude: '-4.012346',
  });
});

test('gives empty texts and no coordinates for a place of which nothing is known', () => {
  const nothing = { street: '', selectedCountry: '', cityName: '', districtName: '', postalCode: '' };
  // `toStrictEqual` also rejects coordinate keys that are present but undefined.
  expect(parsePlacesResult()).toStrictEqual(nothing);
});
