import type { World } from '../world/World';
import { demoBets } from './demo/demoBets';
import { type Bet, placedBets } from './placedBets';
import { type Game, hasEnded, type Outcome, type VenueTournament } from './Tournament';

const WINNER_POINTS = 3;
const EXACT_SCORE_POINTS = 5;

/** Returns undefined for a tie that stays one. */
const winnerOf = ({ teams: [home, away] }: Game, { score, tie_winner_id }: Outcome) => {
  const lead = (score[home.id] ?? 0) - (score[away.id] ?? 0);
  if (lead === 0) return tie_winner_id;
  return lead > 0 ? home.id : away.id;
};

const pointsFor = (game: Game, prediction: Outcome) => {
  const isWinnerRight = winnerOf(game, prediction) === winnerOf(game, game.result);
  const isScoreExact = game.teams.every(({ id }) => prediction.score[id] === game.result.score[id]);
  return {
    winner_prediction_points: isWinnerRight ? WINNER_POINTS : 0,
    score_prediction_points: isScoreExact ? EXACT_SCORE_POINTS : 0,
  };
};

/** A bet has its points once its game has ended. */
export type ScoredBet = Bet & { points?: ReturnType<typeof pointsFor> };

const scoredBets = (world: World, offer: VenueTournament): ScoredBet[] => {
  const now = world.now().getTime();
  const placed = placedBets(world).filter((bet) => bet.venueTournamentID === offer.id);
  const latest = new Map(
    [...demoBets(offer, now), ...placed].map((bet) => [`${bet.userID} ${bet.gameID}`, bet]),
  );
  return [...latest.values()].map((bet) => {
    const game = offer.tournament.games.find(({ id }) => id === bet.gameID);
    return game && hasEnded(game, now) ? { ...bet, points: pointsFor(game, bet.prediction) } : bet;
  });
};

type Standing = {
  userID: string;
  bets: ScoredBet[];
  winnerPoints: number;
  scorePoints: number;
  joinedAt: number;
};

export const totalOf = ({ winnerPoints, scorePoints }: Standing) => winnerPoints + scorePoints;

/** Ranks everybody who has a bet, best first. Of two with equal points, the one who joined first leads. */
export const standings = (world: World, offer: VenueTournament): Standing[] => {
  const players = new Map<string, Standing>();
  for (const bet of scoredBets(world, offer)) {
    const { userID, points, placedAt } = bet;
    const player = players.get(userID) ?? {
      userID,
      bets: [],
      winnerPoints: 0,
      scorePoints: 0,
      joinedAt: placedAt,
    };
    player.bets.push(bet);
    player.winnerPoints += points?.winner_prediction_points ?? 0;
    player.scorePoints += points?.score_prediction_points ?? 0;
    player.joinedAt = Math.min(player.joinedAt, placedAt);
    players.set(userID, player);
  }
  return [...players.values()].sort((a, b) => totalOf(b) - totalOf(a) || a.joinedAt - b.joinedAt);
};

/** A ranking only changes when a game ends or a player joins. Each newer time sends the app back to its first page. */
export const lastChangeOf = (ranking: Standing[], { tournament }: VenueTournament, now: number) =>
  Math.max(
    0,
    ...tournament.games.filter((game) => hasEnded(game, now)).map(({ endsAt }) => endsAt),
    ...ranking.map(({ joinedAt }) => joinedAt),
  );
