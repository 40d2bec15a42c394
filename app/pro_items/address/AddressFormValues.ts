import type { ItemAddressRecord } from '@/catalogue/items/Address';
import { isDeepEqual } from '@/core/collections/isDeepEqual';
import { mergeChanges } from '@/core/collections/mergeChanges';
import type { Coordinates } from '@/core/distance/Coordinates';
import { defaultCountryCode } from '@/core/edition/appConfig';
import { MAX_LATITUDE, MAX_LONGITUDE } from '@/core/location/coordinateBounds';
import type { PlaceSuggestion } from '@/core/location/placesApi';
import { isMapLocation } from '@/core/texts/formatValidators';

/** Every value is a string, and an empty one when it is missing, so that two addresses can be compared. */
const SAVED_FIELDS = {
  street: '',
  addressComplementary: '',
  postalCode: '',
  /** This is a two-letter code. The city and the district are ids. */
  selectedCountry: '',
  selectedCity: '',
  selectedDistrict: '',
  latitude: '',
  longitude: '',
};

export type AddressFormValues = typeof SAVED_FIELDS & {
  /** These names come from a found address. They are set until the selectors have looked up their ids. */
  cityName: string;
  districtName: string;
  /** The point comes from the map, and its address is still to be looked up. */
  fromMap: boolean;
  /** The details of this suggestion are still to be fetched. */
  chosenPlace?: PlaceSuggestion;
  /** This lookup fails or takes long, so saving no longer waits for it. */
  delayedLookup?: Lookup;
  /** The user has typed these since choosing a point or a suggestion, so its address must not replace them. */
  typedFields: Partial<Record<TypedField, string>>;
};

/** Each is named after the field that is set until it has ended. The first of them replaces what the others find. */
const LOOKUPS = ['chosenPlace', 'fromMap', 'districtName'] as const;

export type Lookup = (typeof LOOKUPS)[number];

export type TypedField = 'street' | 'addressComplementary' | 'postalCode' | 'latitude' | 'longitude';

export const EMPTY_ADDRESS: AddressFormValues = {
  ...SAVED_FIELDS,
  selectedCountry: defaultCountryCode,
  cityName: '',
  districtName: '',
  fromMap: false,
  typedFields: {},
};

const coordinateText = (degrees: number) =>
  Number.isFinite(degrees) ? String(Number(degrees.toFixed(10))) : '';

export const addressFormValuesOf = (address?: ItemAddressRecord): AddressFormValues =>
  address
    ? {
        ...EMPTY_ADDRESS,
        street: address.street ?? '',
        addressComplementary: address.addressComplementary ?? '',
        postalCode: address.postal_code ?? '',
        selectedCountry: address.country?.alpha_2 ?? '',
        selectedCity: String(address.city?.id ?? ''),
        selectedDistrict: String(address.district_object?.id ?? ''),
        latitude: coordinateText(address.latitude),
        longitude: coordinateText(address.longitude),
      }
    : EMPTY_ADDRESS;

export const areAddressesEqual = (a: AddressFormValues, b: AddressFormValues) =>
  (Object.keys(SAVED_FIELDS) as (keyof typeof SAVED_FIELDS)[]).every((field) => a[field] === b[field]);

const spotOf = ({
  selectedCountry,
  selectedCity,
  selectedDistrict,
  latitude,
  longitude,
}: AddressFormValues) => ({ selectedCountry, selectedCity, selectedDistrict, latitude, longitude });

/** The map writes its points with six decimals, and the server returns them without the last zeros. */
const isSameSpot = (...addresses: [AddressFormValues, AddressFormValues]) => {
  const [one, other] = addresses.map(spotOf).map(({ latitude, longitude, ...city }) => ({
    ...city,
    point: [latitude, longitude].map(Number),
  }));
  return isDeepEqual(one, other);
};

/** A point lies in its own city, so whoever changes one of them has chosen both. The other fields change alone. */
export const mergeAddresses = (
  base: AddressFormValues,
  edited: AddressFormValues,
  latest: AddressFormValues,
): AddressFormValues => {
  const hasMoved = !isSameSpot(base, edited) && !isSameSpot(edited, latest);
  return { ...mergeChanges(base, edited, latest), ...spotOf(hasMoved ? edited : latest) };
};

const isCoordinate = (text: string, limit: number) =>
  isMapLocation(text.trim()) && Math.abs(Number(text)) <= limit;

/** Returns undefined unless both coordinates are valid. */
export const pointOf = ({
  latitude,
  longitude,
}: Pick<AddressFormValues, keyof Coordinates>): Coordinates | undefined =>
  isCoordinate(latitude, MAX_LATITUDE) && isCoordinate(longitude, MAX_LONGITUDE)
    ? { latitude: Number(latitude), longitude: Number(longitude) }
    : undefined;

/** Until this lookup has ended, the form still has the former address, or no district. */
export const awaitedLookup = (address: AddressFormValues) => {
  const lookup = LOOKUPS.find((field) => address[field]);
  return lookup === address.delayedLookup ? undefined : lookup;
};

/** Until the found city is selected, the form has the former one. */
export const isAddressValid = (address: AddressFormValues) =>
  !!address.selectedCountry &&
  !!address.selectedCity &&
  !address.cityName &&
  !!pointOf(address) &&
  !awaitedLookup(address);
