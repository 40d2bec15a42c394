/*
 * Converts the server's bet entries into the records kept in the store. The server nests the
 * standing under points and spreads venue and tournament over flat fields; the record does the
 * reverse, with a flat standing and nested venue and tournament.
 */
import {
  parseOptionalDate,
  parseOptionalString,
  tryWithDefault,
} from '@/core/serialization/serializationHelpers';
import { parseTranslations, type TranslationRecord } from '@/localisation/localizedProperties';

type ServerUserBet = {
  id: number;
  cover_image?: { url?: string } | null;
  created_at?: string | null;
  points: { venue_tournament_id: number; points: number; position: number; total_users: number };
  venue_id: number;
  venue_translation: TranslationRecord<'name'>[];
  tournament_id: number;
  tournament_translation: TranslationRecord<'name'>[];
};

/**
 * An entry with points { points: 12, position: 3 } gives a record with points 12 and position 3.
 * Without the points object this throws, which parseBets relies on to drop the entry. A missing
 * cover image is tolerated.
 */
const parseBet = ({ points, ...entry }: ServerUserBet) => ({
  id: entry.id,
  created_at: parseOptionalDate(entry.created_at),
  points: points.points,
  position: points.position,
  total_users: points.total_users,
  venue_tournament_id: points.venue_tournament_id,
  venue: {
    id: Number(entry.venue_id),
    cover_image: { url: parseOptionalString(entry.cover_image?.url) },
    translations: parseTranslations(entry.venue_translation, ['name']),
  },
  tournament: {
    id: entry.tournament_id,
    translations: parseTranslations(entry.tournament_translation, ['name']),
  },
});

/**
 * Derived from the parser, so a field added there appears in the type without a second edit.
 */
export type UserBetRecord = ReturnType<typeof parseBet>;

/** Malformed entries are dropped. */
export const parseBets = (entries: ServerUserBet[]): UserBetRecord[] =>
  entries.flatMap((entry) => tryWithDefault(() => [parseBet(entry)], []));
