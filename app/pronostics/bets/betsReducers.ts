import { Map } from 'immutable';

import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';

import { type ByVenueTournament, valueFor, withValue } from '../ByVenueTournament';
import type { BetRecord } from './betRecord';

export type BetsByGame = Map<number, BetRecord>;

type Bets = ByVenueTournament<BetsByGame>;

const venueTournamentsUserBets = (state: Bets = Map(), action: Action): Bets => {
  if (action.phase !== 'success') return state;
  switch (action.type) {
    case types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_INFO: {
      const { payload, meta } = action;
      // An unreadable list is parsed as an empty one, which must not wipe the stored bets.
      if (payload.bets.length === 0) return state;
      const stored: BetsByGame = valueFor(state, meta) ?? Map();
      // The server may have built its list before it got the bets that were saved while the request was in flight.
      const savedMeanwhile = stored.filter((bet, gameID) => bet !== meta.betsAtStart?.get(gameID));
      const bets = Map(payload.bets.map((bet) => [bet.game_id, bet])).merge(savedMeanwhile);
      return withValue(state, meta, bets);
    }
    case types.PRONOSTICS_ADD_BET_TO_GAME:
    case types.PRONOSTICS_UPDATE_BET_FOR_GAME: {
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
