/*
 * Requests tournaments and venue specs, and dispatches actions whose promise yields parsed
 * records. The reducers store a payload once its action reaches the phase 'success'. The two lists
 * of a venue go through `takeLatest` with the venue's id as key, while the two requests for a
 * single item are dispatched directly.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { takeLatest } from '@/core/store/takeLatest';

import {
  tournamentURL,
  venueTournamentsSpecsURL,
  venueTournamentsURL,
  venueTournamentURL,
} from '../pronosticsURLs';
import {
  parseTournament,
  parseVenueTournamentSpecs,
  type ServerTournament,
  type ServerVenueTournament,
  type SpecsPayload,
  type TournamentRecord,
  type VenueTournamentPayload,
} from './tournamentRecord';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    PRONOSTICS_ACCEPT_TERMS_AND_CONDITIONS: Plain;
    PRONOSTICS_FETCH_VENUE_TOURNAMENTS: Async<TournamentRecord[]>;
    PRONOSTICS_FETCH_VENUE_TOURNAMENTS_SPECS: Async<SpecsPayload>;
    /**
     * Undefined stands for a malformed tournament; the request itself still succeeds, and the
     * reducer then keeps its state.
     */
    PRONOSTICS_FETCH_TOURNAMENT: Async<TournamentRecord | undefined>;
    PRONOSTICS_FETCH_VENUE_TOURNAMENT: Async<VenueTournamentPayload>;
  }
}

export const acceptPronosticsTermsAndConditions = () => ({
  type: types.PRONOSTICS_ACCEPT_TERMS_AND_CONDITIONS,
});

export const fetchVenueTournaments =
  (venueID: number): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) => {
    // A malformed entry becomes an empty array, which `flatMap` flattens away: of three entries
    // with one malformed, two records remain.
    const promise = api
      .get(venueTournamentsURL(venueID))
      .then(({ json }) => json.data.flatMap((each: ServerTournament) => parseTournament(each) ?? []));
    return dispatch(
      takeLatest({ type: types.PRONOSTICS_FETCH_VENUE_TOURNAMENTS, promise }, { key: venueID }),
    );
  };

export const fetchVenueTournamentsSpecs =
  (venueID: number): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) => {
    // The specs don't name their venue, so the payload takes the id from the argument. The reducer
    // needs it as the key to store them under.
    const promise = api.get(venueTournamentsSpecsURL(venueID)).then(({ json }): SpecsPayload => ({
      venue_id: venueID,
      tournaments_specs: json.data.flatMap(
        (each: ServerVenueTournament) => parseVenueTournamentSpecs(each) ?? [],
      ),
    }));
    return dispatch(
      takeLatest({ type: types.PRONOSTICS_FETCH_VENUE_TOURNAMENTS_SPECS, promise }, { key: venueID }),
    );
  };

export const fetchTournament =
  (tournamentID: number): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type: types.PRONOSTICS_FETCH_TOURNAMENT,
      promise: api.get(tournamentURL(tournamentID)).then(({ json }) => parseTournament(json.data)),
    });

/**
 * Takes the id of the venue's tournament entry, and learns the venue from the response. `Number`
 * matters because the id becomes a key of an Immutable map, where '7' and 7 are different keys. A
 * malformed spec gives undefined, but a response without a venue rejects the promise.
 */
export const fetchVenueTournament =
  (venueTournamentID: number): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type: types.PRONOSTICS_FETCH_VENUE_TOURNAMENT,
      promise: api.get(venueTournamentURL(venueTournamentID)).then(({ json }): VenueTournamentPayload => ({
        venueID: Number(json.data.venue.id),
        venueTournament: parseVenueTournamentSpecs(json.data),
      })),
    });
