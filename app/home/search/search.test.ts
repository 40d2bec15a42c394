/*
 * Tests the search from its actions to the store, the coordinates of a suggestion and the
 * splitting of a text at a term. A real Redux store runs the thunks and the promise middleware.
 * The network is replaced at two points: fetch is mocked for the places service, and the injected
 * API client answers without items.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { itemsReducers } from '@/catalogue/itemsStore/itemsReducers';
import { referencePointReducers } from '@/catalogue/referencePoint/referencePointReducer';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';

import { GooglePlace } from './GooglePlace';
import { searchGoogleLocations, submitSearchTerm } from './searchActions';
import { searchReducers } from './searchReducers';
import { splitAtTerm } from './splitAtTerm';

/**
 * One name serves as place ID, reference and main text, so a single word identifies a suggestion
 * in the expectations.
 */
const prediction = (name: string) => ({
  description: `${name}, Lyon`,
  place_id: name,
  reference: name,
  structured_formatting: { main_text: name },
  types: [],
});

const responseWith = (body: object) => ({ ok: true, json: async () => body }) as Response;
const fetchMock = jest.fn<Promise<Response>, [string]>();

// mockReset also drops queued one-time responses, so one that a failed test left unused can't
// reach the next test.
beforeEach(() => {
  fetchMock.mockReset().mockResolvedValue(responseWith({ predictions: [prediction('Ainay')] }));
  globalThis.fetch = fetchMock as typeof fetch;
});

const setUp = () => {
  const store = createStore(
    combineReducers({
      ...searchReducers,
      ...itemsReducers,
      ...referencePointReducers,
      // This constant slice supplies the language=fr that the request is expected to contain.
      currentLocale: () => 'fr',
    }),
    applyMiddleware(withExtraArgument({ get: async () => ({ json: { data: [] } }) }), promiseMiddleware),
  );
  return { getState: store.getState, dispatch: store.dispatch as Dispatch };
};

test('the suggestions are requested for regions around the reference point', async () => {
  // The term holds an accent, spaces and an ampersand. Unescaped, the ampersand would end the
  // input parameter after 'tête d'.
  await setUp().dispatch(searchGoogleLocations('tête d&or '));
  expect(fetchMock.mock.calls[0]?.[0]).toMatch(
    /json\?input=t%C3%AAte%20d%26or%20&location=45.764%2C4.8357&language=fr&key=[^&]*&types=\(regions\)&components=country:FR$/,
  );
});

test('a late response never replaces newer suggestions, and a malformed one empties them', async () => {
  const { dispatch, getState } = setUp();
  // The first request stays open until respond is called, so the second one, for 'ain', is
  // answered before it.
  let respond: (response: Response) => void = () => {};
  fetchMock.mockReturnValueOnce(new Promise((resolve) => (respond = resolve)));
  const late = dispatch(searchGoogleLocations('gerl'));
  await dispatch(searchGoogleLocations('ain'));
  respond(responseWith({ predictions: [prediction('Gerland')] }));
  await late;
  expect(getState().googleLocation).toMatchObject([{ mainText: 'Ainay' }]);

  // This prediction has no structured_formatting, so fromJSON throws when it reads main_text from
  // it.
  fetchMock.mockResolvedValueOnce(responseWith({ predictions: [{ description: 'Vaise' }] }));
  await dispatch(searchGoogleLocations('vai'));
  expect(getState().googleLocation).toEqual([]);
});

test('a term is sent again only after a failure, and is forgotten at logout', async () => {
  const { dispatch, getState } = setUp();
  const requestsAfter = async (term: string) => {
    dispatch(submitSearchTerm(term));
    // The timer lets the pending promise callbacks run before the calls are counted.
    await new Promise((resolve) => setTimeout(resolve));
    return fetchMock.mock.calls.length;
  };
  // The body isn't JSON, so the first search fails despite its OK status. The counts are running
  // totals: the empty term sends nothing, the first 'ain' makes 1 and fails, the second makes 2
  // and succeeds, and the third adds none.
  fetchMock.mockResolvedValueOnce(new Response('Bad Gateway'));
  expect(await requestsAfter('')).toBe(0);
  expect(await requestsAfter('ain')).toBe(1);
  expect(await requestsAfter('ain')).toBe(2);
  expect(await requestsAfter('ain')).toBe(2);
  dispatch({ type: actionTypes.RESET });
  expect(getState().lastSearchTerm).toBe('');
});

test('a suggestion fetches its coordinates until it has them', async () => {
  // The first answer has no geometry, so the call rejects and keeps nothing. The second stores the
  // coordinates and the third reuses them, which makes two requests for three calls.
  const place = GooglePlace.fromJSON(prediction('Ainay'));
  fetchMock.mockResolvedValueOnce(responseWith({ result: {} }));
  await expect(place.getCoordinates()).rejects.toThrow();
  fetchMock.mockResolvedValueOnce(
    responseWith({ result: { geometry: { location: { lat: 45.75, lng: 4.82 } } } }),
  );
  await place.getCoordinates();
  await expect(place.getCoordinates()).resolves.toEqual({ lat: 45.75, long: 4.82 });
  expect(fetchMock).toHaveBeenCalledTimes(2);
});

// Matches are at odd positions, so a match at the start or end leaves an empty run beside it.
// Case, accents, the kind of apostrophe and a trailing space don't matter, a space matches a
// hyphen, and '(' and '.' are taken literally. 'oeu' finds the two characters 'œu', so a match can
// differ in length from the term.
test.each([
  ['Café des Cafetiers', 'CAF', ['', 'Caf', 'é des ', 'Caf', 'etiers']],
  ['Lyon (1er)', '(1', ['Lyon ', '(1', 'er)']],
  ['Lyon', '.', ['Lyon']],
  ['À l’Épicerie', "L'epi ", ['À ', 'l’Épi', 'cerie']],
  ['La Croix-Rousse', 'croix rousse', ['La ', 'Croix-Rousse', '']],
  ['Bœuf', 'oeu', ['B', 'œu', 'f']],
  ['Lyon', '', ['Lyon']],
])('"%s" is split at "%s"', (text, term, runs) => expect(splitAtTerm(text, term)).toEqual(runs));
