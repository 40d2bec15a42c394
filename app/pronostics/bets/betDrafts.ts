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

type KeptEdits = {
  edits: BetEdits;
  /** This is the stored bet that the edits lie over. */
  madeOn: BetPayload | null | undefined;
};

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    PRONOSTICS_KEEP_BET_DRAFT: Plain<KeptEdits & { key: RecordKey }>;
    PRONOSTICS_DROP_BET_DRAFT: Plain<{ key: RecordKey; edits: BetEdits | undefined }>;
  }
}

export type BetDraft = KeptEdits & { isSending: boolean };

/** Holds what was entered and not validated, also while another phase is shown or the tournament is closed. */
const pronosticsBetDrafts = (
  state: Map<RecordKey, BetDraft> = Map(),
  action: Action,
): Map<RecordKey, BetDraft> => {
  switch (action.type) {
    case types.PRONOSTICS_KEEP_BET_DRAFT: {
      const { key, edits, madeOn } = action.payload;
      return state.set(key, { edits, madeOn, isSending: state.get(key)?.isSending ?? false });
    }
    case types.PRONOSTICS_DROP_BET_DRAFT: {
      const { key, edits } = action.payload;
      return state.get(key)?.edits === edits ? state.delete(key) : state;
    }
    case types.PRONOSTICS_ADD_BET_TO_GAME:
    case types.PRONOSTICS_UPDATE_BET_FOR_GAME: {
      const key = betKey(action.meta, action.meta.gameID);
      const draft = state.get(key);
      if (!draft) return state;
      const madeOn = action.phase === 'success' ? action.payload.payload : draft.madeOn;
      return state.set(key, { ...draft, madeOn, isSending: action.phase === 'start' });
    }
    default:
      return state;
  }
};

export const betDraftReducers = { pronosticsBetDrafts: clearedAtLogout(pronosticsBetDrafts) };

export type BetDraftsState = StateOf<typeof betDraftReducers>;

export const keepBetDraft = (key: RecordKey, edits: BetEdits, madeOn: KeptEdits['madeOn']) => ({
  type: types.PRONOSTICS_KEEP_BET_DRAFT,
  payload: { key, edits, madeOn },
});

/** Later edits of the same bet stay. */
export const dropBetDraft = (key: RecordKey, edits: BetEdits | undefined) => ({
  type: types.PRONOSTICS_DROP_BET_DRAFT,
  payload: { key, edits },
});
