import { citiesURL, countriesURL, districtsURL, googleMapGeocodingURL } from '../http/apiURLs';
import { AuthenticatedApiClient } from '../http/AuthenticatedApiClient';
import type { PlaceResult } from './placesApi';

type Named = { name?: string | null; translations?: { name?: string | null }[] };

type Country = Named & { alpha_2: string; slug: string };
export type City = Named & { id: number; default_name: string };
export type District = { id: number; name: string };

type GeocodingResponse = {
  results?: (PlaceResult & { types: string[]; formatted_address: string })[];
};

const read = async (url: string) => (await AuthenticatedApiClient.default().get(url)).json;

export const getCountries = async (): Promise<Country[]> => (await read(countriesURL)).message;

/** Fetches all cities of the country in one page. */
export const getCitiesForCountry = async (alpha2: string): Promise<City[]> =>
  (await read(`${citiesURL}?page=1&per_page=all&search=${alpha2}&searchFields=country_alpha_2`)).message;

export const getDistrictsForCity = (cityId: number | string): Promise<District[]> =>
  read(districtsURL(cityId));

/** Uses plain `fetch`, so that our Authorization header never reaches a third party. */
export const getAddressFromLocation = async (
  latitude: number,
  longitude: number,
): Promise<GeocodingResponse> => (await fetch(googleMapGeocodingURL(latitude, longitude))).json();
