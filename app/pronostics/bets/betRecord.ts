import { type GameResult, parseGameResult } from '../games/gameRecord';

/** It is sent as an object, but comes back as a JSON text. */
export type BetPayload = GameResult;

export type EarnedPoints = { winner_prediction_points: number; score_prediction_points: number };

export type ServerBet = {
  id: number;
  game_id: number;
  payload?: string | null;
  points_earned?: EarnedPoints | null;
};

export const parseBet = ({ id, game_id, payload, points_earned }: ServerBet) => ({
  id,
  game_id,
  payload: parseGameResult(payload),
  points_earned: points_earned ?? undefined,
});

export type BetRecord = ReturnType<typeof parseBet>;
