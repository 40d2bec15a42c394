import { useEffect, useState } from 'react';

import { getPlaceSuggestions, type PlaceSuggestion } from '@/core/location/placesApi';

/** Long enough not to ask for every letter, short enough not to be noticed. */
const DEBOUNCE_DELAY = 200;

type Outcome = { query: string; suggestions: PlaceSuggestion[]; hasFailed: boolean };

const NO_SUGGESTIONS: PlaceSuggestion[] = [];

/** The places that a text may stand for. An empty text stands for none. */
export const usePlaceSuggestions = (query: string, locale: string) => {
  const [outcome, setOutcome] = useState<Outcome>();

  useEffect(() => {
    if (query.trim() === '') return;
    const request = new AbortController();
    const finish = (suggestions: PlaceSuggestion[], hasFailed: boolean) => {
      if (!request.signal.aborted) setOutcome({ query, suggestions, hasFailed });
    };
    const timer = setTimeout(() => {
      getPlaceSuggestions(query, locale, request.signal).then(
        (suggestions) => finish(suggestions, false),
        () => finish(NO_SUGGESTIONS, true),
      );
    }, DEBOUNCE_DELAY);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [query, locale]);

  if (query.trim() === '') return { suggestions: NO_SUGGESTIONS, hasFailed: false, isLoading: false };
  // The suggestions for the letters before stay until the next ones come: a list that blinks can't be read.
  return {
    suggestions: outcome?.suggestions ?? NO_SUGGESTIONS,
    hasFailed: outcome?.query === query && outcome.hasFailed,
    isLoading: outcome?.query !== query,
  };
};
