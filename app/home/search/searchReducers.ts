/*
 * Keeps the places found by the last search, the state of their request and the last submitted
 * term. The search actions read the term and the request's error back to decide whether to search
 * again.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import type { GooglePlace } from './GooglePlace';

type Places = readonly GooglePlace[];

const googleLocation = (state: Places = [], { type, phase, payload }: Action): Places => {
  // The former places stay while a new search is running. A failure empties them, so that they
  // don't pass for results of the new term.
  if (type !== actionTypes.FETCH_SEARCH_GOOGLE_LOCATIONS || phase === 'start') return state;
  return phase === 'success' ? payload : [];
};

/** The term outlives the search screen, which reopens on the same results. */
const lastSearchTerm = (state = '', { type, payload }: Action): string =>
  type === actionTypes.SET_LAST_SEARCH_TERM ? payload : state;

export const searchReducers = {
  googleLocation: clearedAtLogout(googleLocation),
  fetchSearchGoogleLocationRequest: makeAsyncActionReducer(actionTypes.FETCH_SEARCH_GOOGLE_LOCATIONS),
  lastSearchTerm: clearedAtLogout(lastSearchTerm),
};

export type SearchState = StateOf<typeof searchReducers>;
