import type { Texts } from '../demo/texts';

export type Team = {
  id: number;
  code: string;
  shortName: string;
  fullName: string;
  /** The flag is an emblem on two colours. */
  flag: { emblem: string; colors: readonly [string, string] };
};

/** Both a result and a prediction have this shape. The score is keyed by team id. */
export type Outcome = { score: Record<number, number>; tie_winner_id?: number };

export type Game = {
  id: number;
  teams: readonly [Team, Team];
  city: string;
  phase: 'CHAMPIONSHIP' | 'GROUP' | 'QUARTERFINAL' | 'SEMIFINAL' | 'FINAL';
  group?: string;
  /** A tie goes to a shoot-out, so that a bet on a tie has to name its winner. */
  needsWinner: boolean;
  /** Times are in milliseconds since the epoch. Betting closes at the start. */
  bettingOpensAt: number;
  startsAt: number;
  endsAt: number;
  /** It is settled in advance, and must not be sent before the game has ended. */
  result: Outcome;
};

export type Tournament = {
  id: number;
  slug: string;
  name: Texts;
  description: Texts;
  sport: { id: number; slug: string; name: Texts };
  games: Game[];
};

/** A venue offers a tournament with prizes and a ranking of its own. */
export type VenueTournament = { id: number; venueID: number; tournament: Tournament; prizes: Texts };

export const isOpenForBets = (game: Game, now: number) => game.bettingOpensAt <= now && now < game.startsAt;

export const hasEnded = (game: Game, now: number) => game.endsAt <= now;
