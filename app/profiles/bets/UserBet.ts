/*
 * Turns a stored bet record into the model that the bets list shows. The record keeps every
 * translation, while the model holds one name for the venue and one for the tournament, so a model
 * is tied to the locale it was built with.
 */
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import type { UserBetRecord } from './userBetRecord';

/** This is a user's standing in one tournament of one venue, not a single bet. */
export class UserBet {
  constructor(
    readonly id: string,
    readonly createdAt: Date | null,
    readonly points: number,
    readonly position: number,
    readonly totalPlayers: number,
    readonly venueTournamentID: number,
    readonly venue: { id: number; coverImage?: string; name: string },
    readonly tournament: { id: number; name: string },
  ) {}

  /**
   * A change of locale needs a new model, because the names are resolved here. A name without a
   * usable translation becomes an empty string, so callers can use string methods on it without a
   * null check.
   */
  static fromJSON({ venue, tournament, ...record }: UserBetRecord, locale: string | null) {
    return new UserBet(
      String(record.id),
      record.created_at,
      record.points,
      record.position,
      record.total_users,
      record.venue_tournament_id,
      {
        id: venue.id,
        coverImage: venue.cover_image.url,
        name: getLocalizedProperty(venue.translations, 'name', locale) ?? '',
      },
      { id: tournament.id, name: getLocalizedProperty(tournament.translations, 'name', locale) ?? '' },
    );
  }
}
