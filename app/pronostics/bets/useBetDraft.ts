import { useState } from 'react';

import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';

import type { VenueTournamentKey } from '../ByVenueTournament';
import type { Game } from '../games/Game';
import type { BetDraft, BetDraftsState } from './betDrafts';
import { isSameBet } from './betRecord';
import { betKey } from './betsReducers';
import { type BetEdits, EditingBet } from './EditingBet';

/** Keeps the user's edits of one bet beyond the box in which they are made. */
export const useBetDraft = (tournament: VenueTournamentKey, game: Game) => {
  const { keepBetDraft, dropBetDraft } = useActionCreators();
  const key = betKey(tournament, game.id);
  const draft = useSelector((state: BetDraftsState) => state.pronosticsBetDrafts.get(key));
  const [earlierDraft] = useState(draft);
  const stored = game.currentUserBet?.payload;

  // A draft from an earlier visit is void if another device has bet since, or if it changes nothing.
  const isOutdated = ({ edits: { editingScore, editingTieWinnerID }, madeOn }: BetDraft) =>
    !isSameBet(madeOn, stored) ||
    isSameBet(new EditingBet(game, editingScore, editingTieWinnerID).payload, stored);
  const edits = draft && (draft !== earlierDraft || !isOutdated(draft)) ? draft.edits : undefined;

  return {
    edits,
    isSending: draft?.isSending ?? false,
    keepEdits: (changed: BetEdits) => keepBetDraft(key, changed, stored),
    dropSentEdits: () => dropBetDraft(key, edits),
  };
};
