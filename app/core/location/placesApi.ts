import { settings } from '../settings';

/** A place in the published format of the places and geocoding services. */
export type PlaceResult = {
  address_components?: { types: string[]; short_name: string; long_name: string }[];
  geometry?: { location: { lat: number; lng: number } };
};

export type PlaceSuggestion = {
  place_id: string;
  description: string;
};

type PlacesResponse<Content> = { status?: string; error_message?: string } & Partial<Content>;

/** The service reports its own errors in answers that look like a success. */
const hasFailed = ({ status = 'OK' }: PlacesResponse<object>) => status !== 'OK' && status !== 'ZERO_RESULTS';

/** Asks without our client, whose headers are none of the service's business. */
const request = async <Content>(
  endpoint: 'autocomplete' | 'details',
  parameters: Record<string, string>,
  signal: AbortSignal,
): Promise<PlacesResponse<Content>> => {
  const query = new URLSearchParams({ ...parameters, key: settings.GOOGLE_MAPS_API_KEY });
  const response = await fetch(`${settings.GOOGLE_MAPS_URL}maps/api/place/${endpoint}/json?${query}`, {
    signal,
  });
  const body: PlacesResponse<Content> = await response.json();
  if (!response.ok || hasFailed(body)) throw new Error(`Places service: ${body.status ?? response.status}`);
  return body;
};

export const getPlaceSuggestions = async (input: string, language: string, signal: AbortSignal) =>
  (await request<{ predictions: PlaceSuggestion[] }>('autocomplete', { input, language }, signal))
    .predictions ?? [];

export const getPlaceDetails = async (placeID: string, language: string, signal: AbortSignal) =>
  (await request<{ result: PlaceResult }>('details', { placeid: placeID, language }, signal)).result;
