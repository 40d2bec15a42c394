import type { BetPayload, BetRecord, EarnedPoints } from './betRecord';

export class Bet {
  constructor(
    readonly id: number,
    readonly payload: BetPayload | null,
    /** The points are missing until the server has scored the bet. */
    readonly earnedPoints?: EarnedPoints,
  ) {}

  static fromJSON({ id, payload, points_earned }: BetRecord) {
    return new Bet(id, payload, points_earned);
  }

  get tieWinnerID() {
    return this.payload?.tie_winner_id;
  }

  getGoalsForParticipant(participantID: number) {
    return this.payload?.score[participantID];
  }
}
