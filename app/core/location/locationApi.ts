/*
 * Reads countries, cities and districts from our server through `AuthenticatedApiClient`, and
 * addresses from the geocoder with plain `fetch`. Server lists pass through `recordParser`
 * parsers, and `City` and `District` are derived from those, so a change to a parser changes its
 * type too. The geocoder's body is returned unparsed, so `GeocodingResponse` only describes the
 * shape that callers may expect.
 */
import { ownConnections } from '@/platform/ownConnections';

import { citiesURL, countriesURL, districtsURL, googleMapGeocodingURL } from '../http/apiURLs';
import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import { readWithTimeout } from '../http/transportFailure';
import { tryTwice } from '../http/tryTwice';
import { numberFrom } from '../numbers/mathUtils';
import { eachOf, listOf, recordParser } from '../serialization/recordParser';
import { parseOptionalString, parseText } from '../serialization/serializationHelpers';
import type { PlaceResult } from './placesApi';

/**
 * Countries and cities spread these fields into their parsers. A district has a plain `name`
 * instead.
 */
const names = {
  name: parseOptionalString,
  translations: listOf(recordParser({ name: parseOptionalString })),
};

const parseCountry = recordParser({ ...names, alpha_2: parseText, slug: parseText });
const parseCity = recordParser({ ...names, id: numberFrom, default_name: parseText });
const parseDistrict = recordParser({ id: numberFrom, name: parseText });

export type City = ReturnType<typeof parseCity>;
export type District = ReturnType<typeof parseDistrict>;

type GeocodingResponse = {
  results?: (PlaceResult & { types: string[]; formatted_address: string })[];
};

const read = async (url: string) => (await AuthenticatedApiClient.default().get(url)).json;

/**
 * The countries and cities sit under `message` in the body, while the body for the districts is
 * the list itself.
 */
export const getCountries = async () => eachOf(parseCountry)((await read(countriesURL)).message);

/** Fetches all cities of the country in one page. */
export const getCitiesForCountry = async (alpha2: string) =>
  eachOf(parseCity)(
    (await read(`${citiesURL}?page=1&per_page=all&search=${alpha2}&searchFields=country_alpha_2`)).message,
  );

export const getDistrictsForCity = async (cityId: number | string) =>
  eachOf(parseDistrict)(await read(districtsURL(cityId)));

/** Uses plain `fetch`, so that our Authorization header never reaches a third party. */
export const getAddressFromLocation = (latitude: number, longitude: number) =>
  readWithTimeout<GeocodingResponse>(async (signal) => {
    // Each try starts a new `fetch`, but they share one `signal`, so once it is aborted a further
    // try fails at once.
    const response = await tryTwice(() =>
      fetch(googleMapGeocodingURL(latitude, longitude), { ...ownConnections, signal }),
    );
    // The body of a refusal may be JSON too, and would look like a point without an address.
    if (!response.ok) throw new Error(`The geocoder responded with ${response.status}`);
    return response.json();
  });
