import { useEffect, useState } from 'react';

import { getPlaceSuggestions, type PlaceSuggestion } from '@/core/location/placesApi';

/** The delay is long enough to avoid a request per keystroke, and short enough to go unnoticed. */
const DEBOUNCE_DELAY = 200;

type Outcome = { query: string; suggestions: PlaceSuggestion[]; error?: unknown };

const NO_SUGGESTIONS: PlaceSuggestion[] = [];

/** This hook fetches autocomplete suggestions for the query. A blank query sends no request. */
export const usePlaceSuggestions = (query: string, locale: string) => {
  const [outcome, setOutcome] = useState<Outcome>();

  useEffect(() => {
    if (query.trim() === '') return;
    const request = new AbortController();
    const finish = (suggestions: PlaceSuggestion[], error?: unknown) => {
      if (!request.signal.aborted) setOutcome({ query, suggestions, error });
    };
    const timer = setTimeout(() => {
      getPlaceSuggestions(query, locale, request.signal).then(
        (suggestions) => finish(suggestions),
        (error: unknown) => finish(NO_SUGGESTIONS, error),
      );
    }, DEBOUNCE_DELAY);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [query, locale]);

  if (query.trim() === '') return { suggestions: NO_SUGGESTIONS, isLoading: false };
  // The previous suggestions stay until the next response arrives, so that the list does not flicker.
  return {
    suggestions: outcome?.suggestions ?? NO_SUGGESTIONS,
    error: outcome?.query === query ? outcome.error : undefined,
    isLoading: outcome?.query !== query,
  };
};
