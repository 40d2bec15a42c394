/*
 * Shapes tournaments and their games into the JSON that the app receives. Games carry everything
 * about a match, while the venue's side of an offer refers to them by id and adds the prizes.
 * Times leave as ISO strings in UTC, and results are held back according to the world's clock.
 */
import { localized, type Texts } from '../demo/texts';
import type { Context } from '../http/Context';
import { flagURL } from './flagRoutes';
import { type Game, hasEnded, type Tournament, type VenueTournament } from './Tournament';

export const isoDate = (time: number) => new Date(time).toISOString();

/**
 * Pairs names and descriptions by index, so both have to list their languages in the same order.
 * Without a description the records get empty texts.
 */
const describe = (name: Texts, description: Texts = ['', '']) =>
  localized('name', name).map((record, index) => ({ ...record, description: description[index] }));

/**
 * Betting closes at the start of the game, and the result stays null until its end. Results and
 * additional data are JSON text inside the JSON, so the app has to parse them separately.
 */
const serializeGame = (c: Context, game: Game) => ({
  id: game.id,
  city: game.city,
  starting_datetime: isoDate(game.startsAt),
  ending_datetime: isoDate(game.endsAt),
  pronosticable_from: isoDate(game.bettingOpensAt),
  pronosticable_until: isoDate(game.startsAt),
  bet_type: { slug: game.needsWinner ? 'game-score-winner' : 'game-score' },
  participants: game.teams.map((team) => ({
    id: team.id,
    code: team.code,
    flag_url: flagURL(c, team),
    translations: [{ locale: 'fr', short_name: team.shortName, full_name: team.fullName }],
  })),
  additional_data: JSON.stringify({ match_phase: game.phase, group: game.group }),
  translations: describe([game.teams.map(({ shortName }) => shortName).join(' – ')]),
  result: hasEnded(game, c.var.world.now().getTime()) ? JSON.stringify(game.result) : null,
});

/**
 * The dates span the earliest start to the latest end, whatever the order of the games. The list
 * must not be empty: the minimum would be Infinity, and `toISOString` throws on that.
 */
export const serializeTournament = (
  c: Context,
  { id, slug, name, description, sport, games }: Tournament,
) => ({
  id,
  slug,
  translations: describe(name, description),
  starting_date: isoDate(Math.min(...games.map(({ startsAt }) => startsAt))),
  ending_date: isoDate(Math.max(...games.map(({ endsAt }) => endsAt))),
  game_type: { id: sport.id, slug: sport.slug, translations: describe(sport.name) },
  games: games.map((game) => serializeGame(c, game)),
});

export const serializeVenueTournament = ({ venueID, tournament, prizes }: VenueTournament) => ({
  venue: { id: venueID },
  tournament_id: tournament.id,
  game_ids: tournament.games.map(({ id }) => id),
  translations: localized('prizes', prizes),
});
