import { Map } from 'immutable';

import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import type { Action } from '@/core/store/actions';

import type { TournamentUserInfo } from '../standings/standingsRecords';
import { venueTournamentSlice } from '../venueTournamentSlice';
import type { BetRecord } from './betRecord';

export type BetsByGame = Map<number, BetRecord>;

const storeBet = ({ meta, payload }: Action, bets: BetsByGame = Map()) => bets.set(meta.gameID, payload);

export const betsReducers = {
  venueTournamentsUserBets: venueTournamentSlice<BetsByGame>({
    // An unreadable list is parsed as an empty one, which must not wipe the stored bets.
    [types.PRONOSTICS_FETCH_VENUE_TOURNAMENT_USER_INFO]: ({ payload }) => {
      const { bets }: TournamentUserInfo = payload;
      return bets.length > 0 ? Map(bets.map((bet) => [bet.game_id, bet])) : undefined;
    },
    [types.PRONOSTICS_ADD_BET_TO_GAME]: storeBet,
    [types.PRONOSTICS_UPDATE_BET_FOR_GAME]: storeBet,
  }),
};
