/*
 * Checks how address components become form values, and what is returned without a place.
 */
import { parsePlacesResult } from './parsePlacesResult';

/**
 * The wanted type comes second, so a parser that only looked at the first type would find nothing.
 */
const part = (type: string, short_name: string, long_name = short_name) => ({
  types: ['political', type],
  short_name,
  long_name,
});

test('parses an address from the first component of each type', () => {
  const place = {
    address_components: [
      part('route', 'Rue É. Picard'),
      part('route', 'Other'),
      part('locality', 'GVA', 'Genève-Nord'),
      part('sublocality', 'Pâquis', 'Commune'),
      part('country', 'CH', 'Suisse'),
      part('postal_code', '1201'),
    ],
    geometry: { location: { lat: 46.2, lng: -6.14321567 } },
  };
  // The city uses its long name and the district its short one. Coordinates are padded or rounded:
  // 46.2 gives "46.200000".
  expect(parsePlacesResult(place)).toEqual({
    street: 'Rue É. Picard',
    selectedCountry: 'CH',
    cityName: 'geneve nord',
    districtName: 'paquis',
    postalCode: '1201',
    latitude: '46.200000',
    longitude: '-6.143216',
  });
});

test('returns empty strings and no coordinates for a missing place', () => {
  const nothing = { street: '', selectedCountry: '', cityName: '', districtName: '', postalCode: '' };
  // The strict matcher also rejects coordinate keys that are present but `undefined`.
  expect(parsePlacesResult()).toStrictEqual(nothing);
});
