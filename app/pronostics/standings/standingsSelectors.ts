/*
 * Reads the user's own standing in one venue tournament from the slices that `standingsReducers`
 * fills. The state type is derived from those reducers, so a renamed slice shows up here as a type
 * error.
 */
import type { StateOf } from '@/core/store/featureState';

import { valueFor, type VenueTournamentKey } from '../ByVenueTournament';
import type { standingsReducers } from './standingsReducers';

export type StandingsState = StateOf<typeof standingsReducers>;

export const getVenueTournamentUserRankingInfo = (state: StandingsState, key: VenueTournamentKey) =>
  valueFor(state.venueTournamentsUserRankingInfo, key);

/** Returns 0 for a user who isn't ranked. */
export const getVenueTournamentUserPosition = (state: StandingsState, key: VenueTournamentKey) =>
  valueFor(state.venueTournamentsUserPosition, key) ?? 0;
