import { numberFrom } from '@/core/numbers/mathUtils';
import { optional, recordParser } from '@/core/serialization/recordParser';

import { type GameResult, parseGameResult } from '../games/gameRecord';

/** It is sent as an object, but comes back as a JSON text. */
export type BetPayload = GameResult;

const parseEarnedPoints = recordParser({
  winner_prediction_points: numberFrom,
  score_prediction_points: numberFrom,
});

export type EarnedPoints = ReturnType<typeof parseEarnedPoints>;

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
  points_earned: optional(parseEarnedPoints)(points_earned),
});

export type BetRecord = ReturnType<typeof parseBet>;

/** Integer keys always come in the same order, so equal scores give the same text. */
export const isSameBet = (a?: BetPayload | null, b?: BetPayload | null) =>
  JSON.stringify(a) === JSON.stringify(b);
