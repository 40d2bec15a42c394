import type { PlaceResult } from '@/core/location/placesApi';
import { normalizeText } from '@/core/texts/normalizeText';

export type AddressSearchResult = {
  street: string;
  /** The country is a two-letter ISO code. */
  selectedCountry: string;
  /** The name has gone through `normalizeText`, so it can be matched against the server's cities. */
  cityName: string;
  districtName: string;
  postalCode: string;
  /** Coordinates have six decimals. */
  latitude?: string;
  longitude?: string;
};

/** The Places and Geocoding services share this result format, so one parser serves both. */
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
