/*
 * Ties each outcome to the place it was fetched for, and derives the loading and error states by
 * comparing that place with the current choice.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { getPlaceDetails, type PlaceResult, type PlaceSuggestion } from '@/core/location/placesApi';
import { useReconnect } from '@/core/react/useReconnect';

type OnDetails = (place: PlaceResult) => void;

/**
 * This hook fetches the chosen place's details and calls `onDetails` or `onFailure`. After a failure it tries again when
 * the network returns. Choosing another place aborts the request.
 */
export const usePlaceDetails = (
  chosen: PlaceSuggestion | undefined,
  locale: string,
  onDetails: OnDetails,
  onFailure: () => void,
) => {
  const [ended, setEnded] = useState<{ chosen: PlaceSuggestion; error?: unknown }>();
  const [retries, setRetries] = useState(0);

  // Effect events read the latest locale and callbacks without being dependencies, so a new locale
  // or an inline callback doesn't fetch again.
  const fetchDetails = useEffectEvent((suggestion: PlaceSuggestion, signal: AbortSignal) =>
    getPlaceDetails(suggestion.place_id, locale, signal),
  );
  const report = useEffectEvent(onDetails);
  const reportFailure = useEffectEvent(onFailure);

  useEffect(() => {
    if (!chosen) return;
    const request = new AbortController();
    fetchDetails(chosen, request.signal).then(
      (place) => {
        if (request.signal.aborted) return;
        setEnded({ chosen });
        report(place);
      },
      (error: unknown) => {
        if (request.signal.aborted) return;
        setEnded({ chosen, error });
        reportFailure();
      },
    );
    return () => request.abort();
  }, [chosen, retries]);

  // The comparison is by reference. When B is chosen after A has ended, the hook is loading at
  // once and A's error is gone, with no reset needed.
  const isEnded = ended?.chosen === chosen;
  const error = isEnded ? ended?.error : undefined;
  const retry = () => {
    // The place is unchanged on a retry, so the old outcome has to be cleared for loading to show.
    // The counter reruns the effect.
    setEnded(undefined);
    setRetries(retries + 1);
  };
  useReconnect(retry, !!error);

  return { isLoading: chosen !== undefined && !isEnded, error };
};
