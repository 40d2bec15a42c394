import { ownConnections } from '@/platform/ownConnections';

import { readWithTimeout, transportFailure } from '../http/transportFailure';
import { tryTwice } from '../http/tryTwice';
import { settings } from '../settings';

/** The places and geocoding services both return places in this format. */
export type PlaceResult = {
  address_components?: { types: string[]; short_name: string; long_name: string }[];
  geometry?: { location: { lat: number; lng: number } };
};

export type PlaceSuggestion = {
  place_id: string;
  description: string;
};

type PlacesResponse<Content> = { status?: string; error_message?: string } & Partial<Content>;

/** The service reports errors in the body of a 200 response. */
const hasFailed = ({ status = 'OK' }: PlacesResponse<object>) => status !== 'OK' && status !== 'ZERO_RESULTS';

/** Uses plain `fetch`, so that our Authorization header never reaches a third party. */
const request = <Content>(
  endpoint: 'autocomplete' | 'details',
  parameters: Record<string, string>,
  cancelled?: AbortSignal,
) =>
  readWithTimeout(async (signal) => {
    const query = new URLSearchParams({ ...parameters, key: settings.GOOGLE_MAPS_API_KEY });
    const url = `${settings.GOOGLE_MAPS_URL}maps/api/place/${endpoint}/json?${query}`;
    // The platform's error may quote the URL, which contains the service's key.
    const response = await tryTwice(() => fetch(url, { ...ownConnections, signal })).catch(() =>
      Promise.reject(transportFailure(undefined)),
    );
    const body: PlacesResponse<Content> = await response.json();
    if (!response.ok || hasFailed(body)) throw new Error(`Places service: ${body.status ?? response.status}`);
    return body;
  }, cancelled);

export const getPlaceSuggestions = async (input: string, language: string, signal: AbortSignal) =>
  (await request<{ predictions: PlaceSuggestion[] }>('autocomplete', { input, language }, signal))
    .predictions ?? [];

/** Rejects when the service no longer knows the place. */
export const getPlaceDetails = async (placeID: string, language: string, signal: AbortSignal) => {
  const { result } = await request<{ result: PlaceResult }>(
    'details',
    { placeid: placeID, language },
    signal,
  );
  if (!result) throw new Error('Places service: the place has no details');
  return result;
};

/** Rejects when the service gives no position for the place. */
export const getPlaceLocation = async (placeID: string) => {
  const { result } = await request<{ result: PlaceResult }>('details', { placeid: placeID });
  if (!result?.geometry?.location) throw new Error('Places service: the place has no location');
  return result.geometry.location;
};
