/*
 * Stores tournament records by their own id, specs by venue, and whether the terms were accepted.
 * A tournament is stored once however many venues offer it, and the selectors join it to a venue's
 * specs by `tournament_id`. A venue's list decides which of its tournaments are offered, while a
 * single fetch only refreshes or adds one spec.
 */
import { Map } from 'immutable';

import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { keptAtLogout } from '@/core/store/keptAtLogout';

import type { TournamentRecord, VenueTournamentSpec } from './tournamentRecord';

type Tournaments = Map<number, TournamentRecord>;

/**
 * Also serves as the callback of `reduce`. Without a record it returns the same state, so nothing
 * changes for subscribers.
 */
const storeTournament = (state: Tournaments, record?: TournamentRecord) =>
  record ? trustySet(state, record.id, record) : state;

const tournaments = (state: Tournaments = Map(), action: Action): Tournaments => {
  if (action.phase !== 'success') return state;
  switch (action.type) {
    case types.PRONOSTICS_FETCH_VENUE_TOURNAMENTS:
      // Merges into the stored records instead of replacing them, because other venues may refer
      // to those that this list lacks.
      return action.payload.reduce(storeTournament, state);
    case types.PRONOSTICS_FETCH_TOURNAMENT:
      return storeTournament(state, action.payload);
    default:
      return state;
  }
};

type StoredSpec = VenueTournamentSpec & {
  /** A tournament that its venue no longer offers may be open, or be opened from somebody's bets. */
  isOffered: boolean;
};

/** The keys are venue ids. */
type VenuesSpecs = Map<number, readonly StoredSpec[]>;

const venueTournamentsSpecs = (state: VenuesSpecs = Map(), action: Action): VenuesSpecs => {
  if (action.phase !== 'success') return state;
  switch (action.type) {
    case types.PRONOSTICS_FETCH_VENUE_TOURNAMENTS_SPECS: {
      const { venue_id, tournaments_specs: offered } = action.payload;
      const ids = offered.map(({ tournament_id }) => tournament_id);
      // With 1 and 2 stored and 2 and 3 in the response, 2 and 3 come first as offered, and 1
      // follows as not offered. An empty response keeps all the specs but marks them as not
      // offered.
      const others = (state.get(venue_id) ?? []).filter(({ tournament_id }) => !ids.includes(tournament_id));
      return trustySet(state, venue_id, [
        ...offered.map((spec) => ({ ...spec, isOffered: true })),
        ...others.map((spec) => ({ ...spec, isOffered: false })),
      ]);
    }
    case types.PRONOSTICS_FETCH_VENUE_TOURNAMENT: {
      const { venueID, venueTournament: spec } = action.payload;
      if (!spec) return state;
      const specs = [...(state.get(venueID) ?? [])];
      const index = specs.findIndex(({ tournament_id }) => tournament_id === spec.tournament_id);
      // An unknown tournament has index -1 and is appended, as not offered. A known one is
      // replaced in its place and keeps its flag, since this response doesn't say whether the
      // venue still offers it.
      specs[index < 0 ? specs.length : index] = { ...spec, isOffered: specs[index]?.isOffered ?? false };
      return trustySet(state, venueID, specs);
    }
    default:
      return state;
  }
};

/** The terms are accepted once per device, so a logout leaves this alone. */
const pronosticsTermsAndConditionsAccepted = (state = false, { type }: Action): boolean =>
  state || type === types.PRONOSTICS_ACCEPT_TERMS_AND_CONDITIONS;

export const tournamentsReducers = {
  tournaments: clearedAtLogout(tournaments),
  venueTournamentsSpecs: clearedAtLogout(venueTournamentsSpecs),
  pronosticsTermsAndConditionsAccepted: keptAtLogout(pronosticsTermsAndConditionsAccepted),
};
