/*
 * Keeps the user's bets per venue, tournament and game. They come in as a whole list with the
 * tournament's user info, or singly once a bet has been sent. A fetched list replaces the stored
 * bets, except those that are newer in the store.
 */
import { Map } from 'immutable';

import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { isNewerInStore, recordKey } from '@/core/store/newerInStore';

import { type ByVenueTournament, valueFor, type VenueTournamentKey, withValue } from '../ByVenueTournament';
import type { BetRecord } from './betRecord';

export type BetsByGame = Map<number, BetRecord>;

/** A tournament whose bets aren't known yet has no entry. One without bets has an empty entry. */
type Bets = ByVenueTournament<BetsByGame>;

/**
 * Sending, drafts and the check for newer bets all rely on this one key, so they must build it
 * here.
 */
export const betKey = ({ venueID, tournamentID }: VenueTournamentKey, gameID: number) =>
  recordKey('bet', venueID, tournamentID, gameID);

const venueTournamentsUserBets = (state: Bets = Map(), action: Action): Bets => {
  if (action.phase !== 'success') return state;
  switch (action.type) {
    case types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_INFO: {
      const { payload, meta } = action;
      // Without a list the bets stay unknown, which isn't the same as having none.
      if (!payload.bets) return state;
      const stored: BetsByGame = valueFor(state, meta) ?? Map();
      // Bets are never withdrawn, so an empty list doesn't wipe the stored ones.
      if (payload.bets.length === 0) return withValue(state, meta, stored);
      // Stored bets that are newer win over fetched ones, and the rest give way. If games 7 and 8
      // are stored, only 8 is newer and the list brings both, the result is the fetched bet for 7
      // and the stored one for 8.
      const isOwnNewer = (gameID: number) => isNewerInStore(action, betKey(meta, gameID));
      const bets = Map(payload.bets.map((bet) => [bet.game_id, bet]));
      return withValue(state, meta, bets.merge(stored.filter((_, gameID) => isOwnNewer(gameID))));
    }
    case types.PRONOSTICS_ADD_BET_TO_GAME:
    case types.PRONOSTICS_UPDATE_BET_FOR_GAME: {
      // The bet is filed under the game it was sent for, and replaces an earlier one.
      const { payload, meta } = action;
      const stored: BetsByGame = valueFor(state, meta) ?? Map();
      return withValue(state, meta, stored.set(meta.gameID, payload));
    }
    default:
      return state;
  }
};

export const betsReducers = { venueTournamentsUserBets: clearedAtLogout(venueTournamentsUserBets) };

export type BetsState = StateOf<typeof betsReducers>;
