import type { PlaceResult } from '@/core/location/placesApi';

import { normalizeText } from '../fields/normalizeText';

export type AddressSearchResult = {
  street: string;
  /** Two-letter code. */
  selectedCountry: string;
  /** As `normalizeText` writes it, to be found among the cities that the app offers. */
  cityName: string;
  districtName: string;
  postalCode: string;
  /** With six decimals. */
  latitude?: string;
  longitude?: string;
};

/** Reads the address out of what the places and geocoding services say of a place. */
export const parsePlacesResult = (place?: PlaceResult): AddressSearchResult => {
  const component = (type: string, name: 'short_name' | 'long_name' = 'short_name') =>
    place?.address_components?.find(({ types }) => types.includes(type))?.[name] ?? '';
  const location = place?.geometry?.location;

  return {
    street: `${component('street_number')} ${component('route')}`.trim(),
    selectedCountry: component('country'),
    cityName: normalizeText(component('locality', 'long_name')),
    districtName: normalizeText(component('sublocality')),
    postalCode: component('postal_code'),
    ...(location && { latitude: location.lat.toFixed(6), longitude: location.lng.toFixed(6) }),
  };
};
