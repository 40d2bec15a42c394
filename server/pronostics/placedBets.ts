import { slice } from '../world/World';
import type { Outcome } from './Tournament';

export type Bet = {
  id: number;
  userID: string;
  venueTournamentID: number;
  gameID: number;
  prediction: Outcome;
  /** In milliseconds since the epoch. Changing the bet leaves it alone. */
  placedAt: number;
};

/** Holds the bets that came through the API. They take the place of a demo bet on the same game. */
export const placedBets = slice<Bet[]>('bets', () => []);
