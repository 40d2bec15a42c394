/*
 * Sends a search term to two searches, the item search of the catalogue and Google's place
 * autocomplete limited to regions. Submitting a term compares it with the stored last term and
 * with the outcome of both requests, starts the two searches without waiting for either, and then
 * stores the term. The places travel as the promise of an action, whose outcome the search
 * reducers keep.
 */
import { searchItems } from '@/catalogue/itemsStore/itemsActions';
import type { ItemsSlices } from '@/catalogue/itemsStore/itemsReducers';
import type { LastReferencePointState } from '@/catalogue/referencePoint/referencePointReducer';
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';
import { googlePlacesSuggestCountry, restrictGooglePlacesSuggestByCountry } from '@/core/edition/appConfig';
import { readWithTimeout } from '@/core/http/transportFailure';
import { tryTwice } from '@/core/http/tryTwice';
import { settings } from '@/core/settings';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { takeLatest } from '@/core/store/takeLatest';
import type { LocaleState } from '@/localisation/localeSelectors';
import { ownConnections } from '@/platform/ownConnections';

import { GooglePlace, type Prediction } from './GooglePlace';
import type { SearchState } from './searchReducers';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_SEARCH_GOOGLE_LOCATIONS: Async<GooglePlace[]>;
    SET_LAST_SEARCH_TERM: Plain<string>;
  }
}

/** Uses plain `fetch`, so that our Authorization header never reaches a third party. */
const requestRegions = async (text: string, { latitude, longitude }: Coordinates, locale: string | null) => {
  // The text and the location are encoded, so that "a&b" arrives as `input=a%26b` and doesn't
  // begin another parameter. The country filter is added only in editions that restrict the
  // suggestions.
  const query = [
    `input=${encodeURIComponent(text)}`,
    `location=${encodeURIComponent(`${latitude},${longitude}`)}`,
    `language=${locale}`,
    `key=${settings.GOOGLE_MAPS_API_KEY}`,
    'types=(regions)',
    ...(restrictGooglePlacesSuggestByCountry ? [`components=country:${googlePlacesSuggestCountry}`] : []),
  ].join('&');
  const url = `${settings.GOOGLE_MAPS_URL}maps/api/place/autocomplete/json?${query}`;
  // The retry gets a function, not a promise, so that a second attempt calls `fetch` anew. The
  // body is read inside the callback too, which keeps it under the same timeout.
  const { predictions }: { predictions: Prediction[] } = await readWithTimeout(async (signal) =>
    (await tryTwice(() => fetch(url, { ...ownConnections, signal }))).json(),
  );
  return predictions.map(GooglePlace.fromJSON);
};

export const searchGoogleLocations =
  (text: string): Thunk<Promise<ActionResult<GooglePlace[]>>, LastReferencePointState & LocaleState> =>
  (dispatch, getState) => {
    const { lastReferencePoint, currentLocale } = getState();
    const promise = requestRegions(text, lastReferencePoint, currentLocale);
    return dispatch(takeLatest({ type: actionTypes.FETCH_SEARCH_GOOGLE_LOCATIONS, promise }));
  };

/** Searches items and places side by side. The last term is sent again only when its search failed. */
export const submitSearchTerm =
  (term: string): Thunk<void, SearchState & Pick<ItemsSlices, 'fetchSearchItemsRequest'>> =>
  (dispatch, getState) => {
    // Read before the new term is stored below, otherwise the term would be compared with itself
    // and never searched.
    const { lastSearchTerm, fetchSearchItemsRequest, fetchSearchGoogleLocationRequest } = getState();
    const hasFailed = fetchSearchItemsRequest.error || fetchSearchGoogleLocationRequest.error;
    // Submitting "lyon" twice searches once, unless one of the two requests failed, in which case
    // both are sent again. An empty term searches nothing but is still stored, so "lyon", "",
    // "lyon" searches twice.
    if (term !== '' && (term !== lastSearchTerm || hasFailed)) {
      void dispatch(searchItems(term));
      void dispatch(searchGoogleLocations(term));
    }
    dispatch({ type: actionTypes.SET_LAST_SEARCH_TERM, payload: term });
  };
