/*
 * Builds sample games and tournaments in the server's shape, with their times counted from one
 * fixed moment, so that they don't depend on the clock.
 */
import { Bet } from './bets/Bet';
import type { BetPayload } from './bets/betRecord';
import { Game } from './games/Game';
import { parseGame, type ServerGame } from './games/gameRecord';
import type { ServerTournament } from './tournaments/tournamentRecord';

export const NOW = Date.parse('2030-05-15T12:00:00Z');

/**
 * Negative hours lie in the past: -2 gives 10:00 UTC on the day of NOW.
 */
export const inHours = (hours: number) => new Date(NOW + hours * 3_600_000).toISOString();

/** Participants 1 and 2 play for two hours, and betting closes at the start. */
export const serverGame = (
  id: number,
  startsInHours: number,
  fields: Partial<ServerGame> = {},
): ServerGame => ({
  id,
  starting_datetime: inHours(startsInHours),
  ending_datetime: inHours(startsInHours + 2),
  pronosticable_from: inHours(startsInHours - 24),
  pronosticable_until: inHours(startsInHours),
  participants: [1, 2].map((participant) => ({ id: participant, code: 'LYO', translations: [] })),
  translations: [],
  ...fields,
});

/**
 * Unless the fields say otherwise, the game has id 1 and starts an hour after NOW, with betting
 * open since 23 hours before NOW. Without a bet, the game gets undefined in its place.
 */
export const gameWith = (fields: Partial<ServerGame>, bet?: BetPayload) =>
  Game.fromJSON(parseGame(serverGame(1, 1, fields)), bet && new Bet(1, bet), 'en');

export const serverTournament = (id: number, games: ServerGame[]): ServerTournament => ({
  id,
  slug: 'trophee',
  translations: [{ locale: 'fr', name: 'Trophée', description: 'Entre quartiers' }],
  game_type: { id: 1, slug: 'futsal', translations: [] },
  games,
});
