import type { Map } from 'immutable';

import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import { responsesReducer } from '../venueTournamentSlice';
import type {
  SpecsPayload,
  TournamentRecord,
  VenueTournamentPayload,
  VenueTournamentSpec,
} from './tournamentRecord';

const storeTournament = (state: Map<number, TournamentRecord>, record?: TournamentRecord) =>
  record ? trustySet(state, record.id, record) : state;

const tournaments = responsesReducer<number, TournamentRecord>({
  [types.PRONOSTICS_FETCH_VENUE_TOURNAMENTS]: (state, { payload }) => payload.reduce(storeTournament, state),
  [types.PRONOSTICS_FETCH_TOURNAMENT]: (state, { payload }) => storeTournament(state, payload),
});

const venueTournamentsSpecs = responsesReducer<number, readonly VenueTournamentSpec[]>({
  [types.PRONOSTICS_FETCH_VENUE_TOURNAMENTS_SPECS]: (state, { payload }) => {
    const { venue_id, tournaments_specs }: SpecsPayload = payload;
    return trustySet(state, venue_id, tournaments_specs);
  },
  [types.PRONOSTICS_FETCH_VENUE_TOURNAMENT]: (state, { payload }) => {
    const { venueID, venueTournament: spec }: VenueTournamentPayload = payload;
    if (!spec) return state;
    const specs = [...(state.get(venueID) ?? [])];
    const index = specs.findIndex(({ tournament_id }) => tournament_id === spec.tournament_id);
    specs[index < 0 ? specs.length : index] = spec;
    return trustySet(state, venueID, specs);
  },
});

/** The terms are accepted once per device, so a logout leaves this alone. */
const pronosticsTermsAndConditionsAccepted = (state = false, { type }: Action): boolean =>
  state || type === types.PRONOSTICS_ACCEPT_TERMS_AND_CONDITIONS;

export const tournamentsReducers = {
  tournaments,
  venueTournamentsSpecs,
  pronosticsTermsAndConditionsAccepted,
  fetchTournamentRequest: makeAsyncActionReducer(types.PRONOSTICS_FETCH_TOURNAMENT),
  fetchVenueTournamentRequest: makeAsyncActionReducer(types.PRONOSTICS_FETCH_VENUE_TOURNAMENT),
};
