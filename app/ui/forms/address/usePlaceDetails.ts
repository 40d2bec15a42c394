import { useEffect, useEffectEvent, useState } from 'react';

import { getPlaceDetails, type PlaceResult, type PlaceSuggestion } from '@/core/location/placesApi';

type OnDetails = (place?: PlaceResult) => void;

/**
 * This hook fetches the chosen place's details and calls `onDetails` once. Choosing another place aborts the request.
 */
export const usePlaceDetails = (
  chosen: PlaceSuggestion | undefined,
  locale: string,
  onDetails: OnDetails,
) => {
  const [ended, setEnded] = useState<{ chosen: PlaceSuggestion; hasFailed: boolean }>();

  const fetchDetails = useEffectEvent((suggestion: PlaceSuggestion, signal: AbortSignal) =>
    getPlaceDetails(suggestion.place_id, locale, signal),
  );
  const finish = useEffectEvent((suggestion: PlaceSuggestion, hasFailed: boolean, place?: PlaceResult) => {
    setEnded({ chosen: suggestion, hasFailed });
    if (!hasFailed) onDetails(place);
  });

  useEffect(() => {
    if (!chosen) return;
    const request = new AbortController();
    const end = (hasFailed: boolean, place?: PlaceResult) => {
      if (!request.signal.aborted) finish(chosen, hasFailed, place);
    };
    fetchDetails(chosen, request.signal).then(
      (place) => end(false, place),
      () => end(true),
    );
    return () => request.abort();
  }, [chosen]);

  const isEnded = ended?.chosen === chosen;
  return { isLoading: chosen !== undefined && !isEnded, hasFailed: isEnded && ended?.hasFailed === true };
};
