import { PronosticsActionTypes } from '@/core/actionTypes/PronosticsActionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';

import { venueTournamentsBetsURL } from '../pronosticsURLs';
import { type BetPayload, type BetRecord, parseBet } from './betRecord';

const sendBet =
  (type: string, verb: 'add' | 'update') =>
  (
    venueID: number,
    tournamentID: number,
    gameID: number,
    payload: BetPayload,
  ): Thunk<Promise<ActionResult<BetRecord>>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type,
      promise: api
        .post(`${venueTournamentsBetsURL(venueID, tournamentID, gameID)}/${verb}`, { payload })
        .then(({ json }) => parseBet(json.data)),
      meta: { venueID, tournamentID, gameID },
    });

export const addBetToGame = sendBet(PronosticsActionTypes.PRONOSTICS_ADD_BET_TO_GAME, 'add');

export const updateBetForGame = sendBet(PronosticsActionTypes.PRONOSTICS_UPDATE_BET_FOR_GAME, 'update');
