import { Map } from 'immutable';

import type { Plain } from '@/core/actionTypes/ActionShapes';
import { PronosticsActionTypes as types } from '@/core/actionTypes/PronosticsActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import type { RecordKey } from '@/core/store/newerInStore';

import type { BetPayload } from './betRecord';
import { betKey } from './betsReducers';
import type { BetEdits } from './EditingBet';

type BetDraft = {
  edits: BetEdits;
  /** The edits lie over this stored bet, and are void once another device has replaced it. */
  madeOn: BetPayload | null | undefined;
  isSending?: boolean;
};

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    PRONOSTICS_KEEP_BET_DRAFT: Plain<{ key: RecordKey; draft: BetDraft }>;
  }
}

type BetDrafts = Map<RecordKey, BetDraft>;

/** Holds what was entered and not validated, also while another phase is shown or the tournament is closed. */
const pronosticsBetDrafts = (state: BetDrafts = Map(), action: Action): BetDrafts => {
  switch (action.type) {
    case types.PRONOSTICS_KEEP_BET_DRAFT: {
      const { key, draft } = action.payload;
      return state.set(key, { ...state.get(key), ...draft });
    }
    case types.PRONOSTICS_ADD_BET_TO_GAME:
    case types.PRONOSTICS_UPDATE_BET_FOR_GAME: {
      const { meta, phase } = action;
      const key = betKey(meta, meta.gameID);
      const draft = state.get(key);
      if (!draft) return state;
      if (phase !== 'success') return state.set(key, { ...draft, isSending: phase === 'start' });
      // What was entered while the bet was being sent lies over the new one.
      return draft.edits === meta.edits
        ? state.delete(key)
        : state.set(key, { edits: draft.edits, madeOn: action.payload.payload });
    }
    default:
      return state;
  }
};

export const betDraftReducers = { pronosticsBetDrafts: clearedAtLogout(pronosticsBetDrafts) };

export type BetDraftsState = StateOf<typeof betDraftReducers>;

export const keepBetDraft = (key: RecordKey, draft: BetDraft) => ({
  type: types.PRONOSTICS_KEEP_BET_DRAFT,
  payload: { key, draft },
});
