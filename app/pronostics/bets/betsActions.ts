/*
 * Sends a bet to the server, as a new one or as the replacement of a stored one. Both actions come
 * from one factory and differ only in their type and the last part of the URL. The parsed answer
 * goes to the bets reducer, and the meta tells the draft reducer which edits were sent.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { PronosticsActionTypes } from '@/core/actionTypes/PronosticsActionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';

import type { VenueTournamentKey } from '../ByVenueTournament';
import { venueTournamentsBetsURL } from '../pronosticsURLs';
import { type BetPayload, type BetRecord, parseBet } from './betRecord';
import { betKey } from './betsReducers';
import type { BetEdits } from './EditingBet';

/** `edits` are those of the sent bet. */
type BetMeta = VenueTournamentKey & { gameID: number; edits?: BetEdits };

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    PRONOSTICS_ADD_BET_TO_GAME: Async<BetRecord, BetMeta>;
    PRONOSTICS_UPDATE_BET_FOR_GAME: Async<BetRecord, BetMeta>;
  }
}

/**
 * The edits must be passed as the same object that the draft holds, since the draft reducer
 * compares them by identity to see whether the user went on editing meanwhile. The changes name
 * the bet by the key that the bets reducer checks when a fetched list comes in.
 */
const sendBet =
  (type: 'PRONOSTICS_ADD_BET_TO_GAME' | 'PRONOSTICS_UPDATE_BET_FOR_GAME', verb: 'add' | 'update') =>
  (
    venueID: number,
    tournamentID: number,
    gameID: number,
    payload: BetPayload,
    edits?: BetEdits,
  ): Thunk<Promise<ActionResult<BetRecord>>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type,
      promise: api
        .post(`${venueTournamentsBetsURL(venueID, tournamentID, gameID)}/${verb}`, { payload })
        .then(({ json }) => parseBet(json.data)),
      meta: { venueID, tournamentID, gameID, edits },
      changes: [betKey({ venueID, tournamentID }, gameID)],
    });

export const addBetToGame = sendBet(PronosticsActionTypes.PRONOSTICS_ADD_BET_TO_GAME, 'add');

export const updateBetForGame = sendBet(PronosticsActionTypes.PRONOSTICS_UPDATE_BET_FOR_GAME, 'update');
