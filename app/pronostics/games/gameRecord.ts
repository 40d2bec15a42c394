import {
  parseOptionalDate,
  parseOptionalJSON,
  parseOptionalString,
} from '@/core/serialization/serializationHelpers';
import { parseTranslations, type TranslationRecord } from '@/localisation/localizedProperties';

export const BET_TYPE_ONLY_SCORE = 'BET_TYPE_ONLY_SCORE';
/** A bet on a tie also has to name the winner. */
export const BET_TYPE_SCORE_AND_WINNER = 'BET_TYPE_SCORE_AND_WINNER';

export type BetType = typeof BET_TYPE_ONLY_SCORE | typeof BET_TYPE_SCORE_AND_WINNER;

/** Goals are keyed by participant id. */
export type Score = Partial<Record<number, number>>;

/** Both a game's result and a prediction of it have this shape. */
export type GameResult = { score: Score; tie_winner_id?: number };

type ServerParticipant = {
  id: number;
  code: string;
  flag_url?: string | null;
  translations: TranslationRecord<'short_name' | 'full_name'>[];
};

export type ServerGame = {
  id: number;
  city?: string | null;
  starting_datetime?: string | null;
  ending_datetime?: string | null;
  pronosticable_from?: string | null;
  pronosticable_until?: string | null;
  bet_type?: { slug: string } | null;
  participants: ServerParticipant[];
  additional_data?: string | null;
  translations: TranslationRecord<'name' | 'description'>[];
  result?: string | null;
};

const BET_TYPES: Partial<Record<string, BetType>> = {
  'game-score': BET_TYPE_ONLY_SCORE,
  'game-score-winner': BET_TYPE_SCORE_AND_WINNER,
};

/** An unreadable date stays invalid: as a missing one it would open the betting or end the game. */
const parseGameDate = (text?: string | null) =>
  text?.trim() ? (parseOptionalDate(text) ?? new Date(NaN)) : null;

/** Returns null for a text that is not JSON or holds no score. */
export const parseGameResult = (text?: string | null): GameResult | null => {
  const json = parseOptionalJSON(text) as Partial<GameResult> | null;
  if (!json?.score) return null;
  const score = Object.fromEntries(
    Object.entries(json.score).filter(([, goals]) => typeof goals === 'number'),
  );
  return { score, tie_winner_id: json.tie_winner_id ?? undefined };
};

const parseAdditionalData = (text?: string | null) => {
  const json = parseOptionalJSON(text) as Record<string, unknown> | null;
  if (!json) return null;
  const group = typeof json.group === 'number' ? String(json.group) : parseOptionalString(json.group);
  return { match_phase: parseOptionalString(json.match_phase), group };
};

const parseParticipant = ({ id, code, flag_url, translations }: ServerParticipant) => ({
  id,
  code,
  flag_url: parseOptionalString(flag_url),
  translations: parseTranslations(translations, ['short_name', 'full_name']),
});

/** Throws when the game is malformed. */
export const parseGame = (game: ServerGame) => ({
  id: game.id,
  city: parseOptionalString(game.city),
  starting_datetime: parseGameDate(game.starting_datetime),
  ending_datetime: parseGameDate(game.ending_datetime),
  pronosticable_from: parseGameDate(game.pronosticable_from),
  pronosticable_until: parseGameDate(game.pronosticable_until),
  bet_type: BET_TYPES[game.bet_type?.slug ?? 'game-score'],
  participants: game.participants.map(parseParticipant),
  additional_data: parseAdditionalData(game.additional_data),
  translations: parseTranslations(game.translations, ['name', 'description']),
  result: parseGameResult(game.result),
});

export type ParticipantRecord = ReturnType<typeof parseParticipant>;
export type GameRecord = ReturnType<typeof parseGame>;
