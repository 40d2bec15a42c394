/*
 * Turns the server's JSON for tournaments, and for a venue's offer of them, into the records that
 * the store keeps. Both exported parsers do their reading inside `tryWithDefault`, so a bad entry
 * becomes undefined and callers can leave it out. The record types are inferred from what the
 * parsers return, so a field changed in a parser changes the type that reducers and selectors work
 * with.
 */
import { parseOptionalString, tryWithDefault } from '@/core/serialization/serializationHelpers';
import { parseTranslations, type TranslationRecord } from '@/localisation/localizedProperties';

import { parseGame, type ServerGame } from '../games/gameRecord';

const TEXT_FIELDS = ['name', 'description'] as const;

type Named = { id: number; slug: string; translations: TranslationRecord<'name' | 'description'>[] };

export type ServerTournament = Named & {
  starting_date?: string | null;
  ending_date?: string | null;
  /**
   * A game stays with two or more participants; one with a single participant, or without the
   * list, is dropped.
   */
  games: ServerGame[];
  game_type: Named;
};

export type ServerVenueTournament = {
  tournament_id: number;
  /**
   * Null, a missing value or anything else that isn't an array is stored as an empty array.
   */
  game_ids?: number[] | null;
  translations: TranslationRecord<'prizes'>[];
};

/**
 * Has no guard of its own: a failure while reading `game_type` discards the whole tournament.
 */
const parseNamed = ({ id, slug, translations }: Named) => ({
  id,
  slug,
  translations: parseTranslations(translations, TEXT_FIELDS),
});

/** Returns undefined for a malformed tournament. Games whose participants aren't known yet are dropped. */
export const parseTournament = (tournament: ServerTournament) =>
  tryWithDefault(
    () => ({
      ...parseNamed(tournament),
      starting_date: parseOptionalString(tournament.starting_date),
      ending_date: parseOptionalString(tournament.ending_date),
      games: tournament.games.filter((game) => game.participants?.length >= 2).map(parseGame),
      game_type: parseNamed(tournament.game_type),
    }),
    undefined,
  );

/** Returns undefined for a malformed record. */
export const parseVenueTournamentSpecs = (spec: ServerVenueTournament) =>
  tryWithDefault(
    () => ({
      tournament_id: spec.tournament_id,
      game_ids: Array.isArray(spec.game_ids) ? spec.game_ids : [],
      translations: parseTranslations(spec.translations, ['prizes']),
    }),
    undefined,
  );

export type TournamentRecord = NonNullable<ReturnType<typeof parseTournament>>;

/** Says which games of a tournament a venue offers, and with which prizes. */
export type VenueTournamentSpec = NonNullable<ReturnType<typeof parseVenueTournamentSpecs>>;

export type SpecsPayload = { venue_id: number; tournaments_specs: VenueTournamentSpec[] };
export type VenueTournamentPayload = { venueID: number; venueTournament?: VenueTournamentSpec };
