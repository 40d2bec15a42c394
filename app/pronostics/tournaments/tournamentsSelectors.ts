/*
 * Joins the stored records, specs, bets, rankings and totals into `Tournament` models for one
 * venue. The specs lead: they set the order, and each looks up its record and the user's data by
 * tournament id. Offered ids are derived separately, from the specs alone, so new bets or rankings
 * don't recompute them.
 */
import { createSelector } from 'reselect';

import type { StateOf } from '@/core/store/featureState';
import { modelCache } from '@/core/store/modelCache';
import { fallbackLanguage } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import type { BetsState } from '../bets/betsReducers';
import type { VenueTournamentKey } from '../ByVenueTournament';
import type { StandingsState } from '../standings/standingsSelectors';
import { Tournament } from './Tournament';
import type { tournamentsReducers } from './tournamentsReducers';

export type PronosticsState = StateOf<typeof tournamentsReducers> & BetsState & StandingsState & LocaleState;

type OfVenue = { venueID: number };

const tournamentOf = modelCache(Tournament.fromJSON);

/**
 * Undefined until specs have been stored for the venue; the selectors below treat that as an empty
 * list.
 */
const getSpecs = (state: PronosticsState, { venueID }: OfVenue) => state.venueTournamentsSpecs.get(venueID);

export const getBetsForVenueTournaments = (state: PronosticsState, { venueID }: OfVenue) =>
  state.venueTournamentsUserBets.get(venueID);

/** A tournament whose record hasn't arrived is skipped. Reselect caches the result per venue. */
const getKnownTournaments = createSelector(
  [
    (_: PronosticsState, { venueID }: OfVenue) => venueID,
    getSpecs,
    (state: PronosticsState) => state.tournaments,
    getBetsForVenueTournaments,
    (state: PronosticsState, { venueID }: OfVenue) => state.venueTournamentsRankings.get(venueID),
    (state: PronosticsState, { venueID }: OfVenue) => state.venueTournamentsTotalParticipants.get(venueID),
    (state: PronosticsState) => getCurrentLocale(state) || fallbackLanguage,
  ],
  (venueID, specs, records, bets, rankings, totals, locale) =>
    (specs ?? []).flatMap((spec) => {
      const id = spec.tournament_id;
      // Bets, rankings and totals may be missing and are passed on as undefined; only a missing
      // record leaves the tournament out.
      const record = records.get(id);
      return record
        ? tournamentOf(record, venueID, spec, bets?.get(id), rankings?.get(id), totals?.get(id), locale)
        : [];
    }),
);

/**
 * Searches the known tournaments, not just the offered ones, so one that the venue has withdrawn
 * can still be opened. Gives undefined while its spec or record is missing.
 */
export const getVenueTournament = (state: PronosticsState, key: VenueTournamentKey) =>
  getKnownTournaments(state, key).find(({ id }) => id === key.tournamentID);

const getOfferedIDs = createSelector([getSpecs], (specs = []) =>
  specs.filter(({ isOffered }) => isOffered).map(({ tournament_id }) => tournament_id),
);

export const getVenueTournaments = createSelector(
  [getKnownTournaments, getOfferedIDs],
  (tournaments, offeredIDs) => tournaments.filter(({ id }) => offeredIDs.includes(id)),
);

/**
 * Needs only the specs, so it can be true while `getVenueTournaments` is still empty because the
 * records haven't arrived.
 */
export const getVenueHasTournaments = (state: PronosticsState, venue: OfVenue) =>
  getOfferedIDs(state, venue).length > 0;
