import type { Game } from '../games/Game';
import type { Score } from '../games/gameRecord';
import type { BetPayload } from './betRecord';

export type BetEdits = {
  /** It holds only the participants whose goals were changed. */
  editingScore: Score;
  /** It is missing while the user hasn't touched the winner, and null once an edit has cleared it. */
  editingTieWinnerID?: number | null;
};

/** Lays the user's edits over their stored bet. Its operations return the next edits and change nothing. */
export class EditingBet {
  constructor(
    readonly game: Game,
    readonly editingScore: Score = {},
    readonly editingTieWinnerID?: number | null,
  ) {}

  get score(): Score {
    return Object.fromEntries(this.game.participants.map(({ id }) => [id, this.goalsOf(id)]));
  }

  get scoreList() {
    return this.game.participants.map(({ id }) => this.goalsOf(id));
  }

  get scoreIsATie() {
    const [first, second] = this.scoreList;
    return first === second;
  }

  get tieWinnerID() {
    if (this.editingTieWinnerID !== undefined) return this.editingTieWinnerID;
    return this.game.currentUserBet?.tieWinnerID ?? null;
  }

  get lacksTieWinner() {
    return this.game.shouldSelectWinnerOnTie && this.scoreIsATie && this.tieWinnerID === null;
  }

  get payload(): BetPayload {
    const { score, tieWinnerID } = this;
    return tieWinnerID === null ? { score } : { score, tie_winner_id: tieWinnerID };
  }

  isParticipantWithIndexTheWinner(index: number) {
    const participant = this.game.participants[index];
    if (!participant) return false;
    const conceded = this.scoreList[index === 0 ? 1 : 0] ?? 0;
    return (
      this.goalsOf(participant.id) > conceded || (this.scoreIsATie && this.tieWinnerID === participant.id)
    );
  }

  /** A chosen winner survives only while both sides have been edited, and to the same number. */
  updateGoalsForParticipantWithIndex(index: number, goals: number): BetEdits {
    const participant = this.game.participants[index];
    const editingScore = { ...this.editingScore, ...(participant && { [participant.id]: goals }) };
    const edited = Object.values(editingScore);
    const isStillTied = edited.length === 2 && edited[0] === edited[1];
    return { editingScore, editingTieWinnerID: isStillTied ? this.editingTieWinnerID : null };
  }

  setTieWinnerIdToParticipantWithIndex(index: number): BetEdits {
    const { game, editingScore, editingTieWinnerID } = this;
    const mayChoose = game.canBeBet && game.shouldSelectWinnerOnTie && this.scoreIsATie;
    const winner = mayChoose ? game.participants[index] : undefined;
    return { editingScore, editingTieWinnerID: winner?.id ?? editingTieWinnerID };
  }

  private goalsOf(participantID: number) {
    return this.editingScore[participantID] ?? this.game.currentBetScore[participantID] ?? 0;
  }
}
