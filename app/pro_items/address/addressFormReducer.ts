import type { Coordinates } from '@/core/distance/Coordinates';
import type { PlaceSuggestion } from '@/core/location/placesApi';
import type { AddressSearchResult } from '@/ui/forms/address/parsePlacesResult';

import { type AddressFormValues, type Lookup, pointOf, type TypedField } from './AddressFormValues';

export type AddressFormEvent =
  | { type: 'typed'; field: TypedField; text: string }
  | { type: 'countryChosen' | 'cityChosen' | 'districtChosen'; id?: number | string }
  | { type: 'mapPressed' | 'userLocated'; point: Coordinates }
  | { type: 'lookupDelayed'; lookup: Lookup }
  /** There is no place when the user has taken the choice back. */
  | { type: 'placeChosen'; place?: PlaceSuggestion }
  | { type: 'addressFound'; result: AddressSearchResult }
  /** There is no result when nothing is known about the point. */
  | { type: 'pointLookedUp'; latitude: string; longitude: string; result?: AddressSearchResult };

const withPoint = (values: AddressFormValues, { latitude, longitude }: Coordinates) => ({
  ...values,
  latitude: latitude.toFixed(6),
  longitude: longitude.toFixed(6),
  fromMap: true,
  delayedLookup: undefined,
});

/** A late lookup would replace what the user chooses. A chosen place may do so while the form still waits for it. */
const withoutLookups = (values: AddressFormValues): AddressFormValues => ({
  ...values,
  fromMap: false,
  chosenPlace: values.delayedLookup === 'chosenPlace' ? undefined : values.chosenPlace,
});

/** The selector also reports the country that it is given, which must not empty the city. */
const withCountry = (values: AddressFormValues, selectedCountry: string) =>
  selectedCountry === values.selectedCountry
    ? values
    : { ...values, selectedCountry, selectedCity: '', selectedDistrict: '' };

const withResult = (values: AddressFormValues, { selectedCountry, ...found }: AddressSearchResult) => ({
  ...withCountry(values, selectedCountry || values.selectedCountry),
  ...found,
  fromMap: false,
  delayedLookup: undefined,
});

export const addressFormReducer = (values: AddressFormValues, event: AddressFormEvent): AddressFormValues => {
  switch (event.type) {
    case 'typed': {
      const typed = { [event.field]: event.text };
      if (event.field === 'latitude' || event.field === 'longitude')
        return { ...values, ...typed, fromMap: false, chosenPlace: undefined };
      return { ...values, ...typed, typedFields: { ...values.typedFields, ...typed } };
    }
    case 'countryChosen': {
      const chosen = withCountry(values, String(event.id ?? ''));
      return chosen === values ? values : withoutLookups(chosen);
    }
    case 'cityChosen': {
      const selectedCity = String(event.id ?? '');
      const isSame = selectedCity === values.selectedCity;
      // A found address has a district of its own or none, even in the same city.
      const keepsDistrict = isSame && !values.cityName;
      return {
        // The selector also reports the city that it has found.
        ...(isSame || values.cityName ? values : withoutLookups(values)),
        selectedCity,
        cityName: '',
        selectedDistrict: keepsDistrict ? values.selectedDistrict : '',
      };
    }
    case 'districtChosen':
      return {
        ...(values.districtName ? values : withoutLookups(values)),
        selectedDistrict: String(event.id ?? ''),
        districtName: '',
      };
    case 'mapPressed': {
      // The first point completes what was typed before it, and a later one replaces the address.
      const typed = pointOf(values) ? [] : Object.entries(values.typedFields).filter(([, text]) => text);
      const typedFields = Object.fromEntries(typed);
      return { ...withPoint(values, event.point), chosenPlace: undefined, typedFields };
    }
    case 'userLocated':
      return values.latitude || values.longitude ? values : withPoint(values, event.point);
    case 'lookupDelayed':
      return { ...values, delayedLookup: event.lookup };
    case 'placeChosen':
      if (!event.place) return { ...values, chosenPlace: undefined };
      return {
        ...values,
        chosenPlace: event.place,
        // Districts that can't be loaded stay so if the choice is taken back.
        delayedLookup: values.delayedLookup === 'chosenPlace' ? undefined : values.delayedLookup,
        typedFields: {},
      };
    case 'addressFound':
      return { ...withResult(values, event.result), ...values.typedFields, chosenPlace: undefined };
    case 'pointLookedUp': {
      const isCurrent =
        values.fromMap && event.latitude === values.latitude && event.longitude === values.longitude;
      if (!isCurrent) return values;
      if (!event.result) return { ...values, fromMap: false };
      return { ...withResult(values, event.result), ...values.typedFields };
    }
  }
};
