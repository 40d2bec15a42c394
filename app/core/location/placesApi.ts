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

type Answer<Content> = { status?: string; error_message?: string } & Partial<Content>;

/** The service reports its own errors in answers that look like a success. */
const hasFailed = ({ status = 'OK' }: Answer<object>) => status !== 'OK' && status !== 'ZERO_RESULTS';

/** Asks without our client, whose headers are none of the service's business. */
const ask = async <Content>(
  question: 'autocomplete' | 'details',
  parameters: Record<string, string>,
  signal: AbortSignal,
): Promise<Answer<Content>> => {
  const query = new URLSearchParams({ ...parameters, key: settings.GOOGLE_MAPS_API_KEY });
  const response = await fetch(`${settings.GOOGLE_MAPS_URL}maps/api/place/${question}/json?${query}`, {
    signal,
  });
  const answer: Answer<Content> = await response.json();
  if (!response.ok || hasFailed(answer))
    throw new Error(`Places service: ${answer.status ?? response.status}`);
  return answer;
};

export const getPlaceSuggestions = async (input: string, language: string, signal: AbortSignal) =>
  (await ask<{ predictions: PlaceSuggestion[] }>('autocomplete', { input, language }, signal)).predictions ??
  [];

export const getPlaceDetails = async (placeID: string, language: string, signal: AbortSignal) =>
  (await ask<{ result: PlaceResult }>('details', { placeid: placeID, language }, signal)).result;
