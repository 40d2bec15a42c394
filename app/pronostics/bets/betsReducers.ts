import { Map } from 'immutable';

import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';

import type { TournamentUserInfo } from '../standings/standingsRecords';
import { type VenueTournamentKey, venueTournamentSlice } from '../venueTournamentSlice';
import type { BetRecord } from './betRecord';

export type BetsByGame = Map<number, BetRecord>;

export type UserInfoMeta = VenueTournamentKey & { betsAtStart?: BetsByGame };

const storeBet = ({ meta, payload }: Action, bets: BetsByGame = Map()) => bets.set(meta.gameID, payload);

export const betsReducers = {
  venueTournamentsUserBets: venueTournamentSlice<BetsByGame>({
    [types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_INFO]: ({ payload, meta }, stored = Map()) => {
      const { bets }: TournamentUserInfo = payload;
      const { betsAtStart }: UserInfoMeta = meta;
      // An unreadable list is parsed as an empty one, which must not wipe the stored bets.
      if (bets.length === 0) return undefined;
      // The server may have built its list before it got the bets that were saved while the request was in flight.
      const savedMeanwhile = stored.filter((bet, gameID) => bet !== betsAtStart?.get(gameID));
      return Map(bets.map((bet) => [bet.game_id, bet])).merge(savedMeanwhile);
    },
    [types.PRONOSTICS_ADD_BET_TO_GAME]: storeBet,
    [types.PRONOSTICS_UPDATE_BET_FOR_GAME]: storeBet,
  }),
};

export type BetsState = StateOf<typeof betsReducers>;
