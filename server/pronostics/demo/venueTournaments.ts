import { LIVELY_VENUE } from '../../demo/livelyVenue';
import { slice, type World } from '../../world/World';
import { placedBets } from '../placedBets';
import type { Tournament, VenueTournament } from '../Tournament';
import { championshipGame, championshipGameIDAt, cupGames, LAST_CUP_GAME_ID } from './games';
import { cupPrizes, trophyPrizes } from './prizes';

const PAST_GAMES = 5;
/** This is four and a half days, so for those who began in an evening the list begins anew in a morning. */
const MAX_ADDED_GAMES = 54;

const championshipStart = slice('championshipStart', (world) => ({
  gameID: championshipGameIDAt(world.now().getTime()) - PAST_GAMES,
}));

/**
 * Lists the games up to the fifth after the live one, and any older game that somebody has placed a bet on. A game that
 * leaves the list takes its points along, so the first one stays for days.
 */
const championship = (world: World) => {
  const liveID = championshipGameIDAt(world.now().getTime());
  const start = championshipStart(world);
  const recentID = liveID - PAST_GAMES;
  // The clock can also be set back.
  if (recentID < start.gameID || recentID >= start.gameID + MAX_ADDED_GAMES) start.gameID = recentID;
  const recentIDs = Array.from({ length: liveID + 6 - start.gameID }, (_, index) => start.gameID + index);
  const betOnIDs = placedBets(world)
    .map(({ gameID }) => gameID)
    .filter((id) => id > LAST_CUP_GAME_ID);
  return [...new Set([...betOnIDs, ...recentIDs])].map(championshipGame);
};

const trophy = (world: World): Tournament => ({
  id: 1,
  slug: 'trophee-des-gones',
  name: ['Trophée des Gones', 'Gones Trophy'],
  description: [
    'Huit quartiers de Lyon se disputent le trophée : des poules, un championnat joué jour et nuit, puis les finales. Pronostiquez jusqu’au coup d’envoi.',
    'Eight quarters of Lyon compete for the trophy: groups, a championship played day and night, then the finals. Predict until kick-off.',
  ],
  sport: { id: 1, slug: 'futsal', name: ['Futsal', 'Futsal'] },
  games: [
    ...cupGames(world.demoDay, 100, [
      ['A', -7, 0, 1, [3, 1]],
      ['B', -6, 4, 5, [0, 2]],
      ['A', -5, 2, 3, [1, 1]],
      ['B', -4, 6, 7, [2, 4]],
      ['A', -3, 0, 3, [2, 0]],
      ['B', -2, 5, 7, [1, 0]],
      ['SEMIFINAL', 2, 0, 7],
      ['SEMIFINAL', 3, 5, 2],
      ['FINAL', 8, 0, 5],
    ]),
    ...championship(world),
  ],
});

const cup = (world: World): Tournament => ({
  id: 2,
  slug: 'coupe-des-deux-rives',
  name: ['Coupe des Deux Rives', 'Two Banks Cup'],
  description: [
    'Rive du Rhône contre rive de la Saône, à élimination directe.',
    'The bank of the Rhône against the bank of the Saône, in a straight knockout.',
  ],
  sport: { id: 2, slug: 'hockey', name: ['Hockey', 'Hockey'] },
  games: cupGames(world.demoDay, 200, [
    ['QUARTERFINAL', -40, 0, 2, [1, 2]],
    ['QUARTERFINAL', -39, 1, 5, [3, 0]],
    ['QUARTERFINAL', -38, 3, 6, [2, 2, 3]],
    ['QUARTERFINAL', -37, 4, 7, [0, 1]],
    ['SEMIFINAL', -34, 2, 1, [2, 1]],
    ['SEMIFINAL', -33, 3, 7, [4, 2]],
    ['FINAL', -30, 2, 3, [1, 1, 3]],
  ]),
});

export const venueTournaments = (world: World): VenueTournament[] => [
  { id: 11, venueID: LIVELY_VENUE.id, tournament: trophy(world), prizes: trophyPrizes },
  { id: 12, venueID: LIVELY_VENUE.id, tournament: cup(world), prizes: cupPrizes },
];
