/*
 * Takes a user's bets on the games of a venue's tournament, and reports that user's bets and
 * points. A bet is checked against the game's opening times and teams before it reaches
 * placedBets, while user_info reads the scored result from standings.
 */
import { signedInUser } from '../accounts/viewer';
import { router } from '../http/Context';
import { HttpError, invalidFields, notFound } from '../http/HttpError';
import { readBody } from '../http/readBody';
import { placedBets } from './placedBets';
import { type ScoredBet, standings } from './standings';
import { type Game, isOpenForBets, type Outcome } from './Tournament';
import { requestedOffer, VENUE_TOURNAMENT_PATH } from './tournamentRoutes';

const serializeBet = ({ id, gameID, prediction, points }: ScoredBet) => ({
  id,
  game_id: gameID,
  payload: JSON.stringify(prediction),
  points_earned: points,
});

/**
 * The prediction is rebuilt from checked values, so anything else in the payload is dropped. On a
 * game that needs a winner, 1-1 must name one of the two teams, whereas in 2-1 a sent
 * tie_winner_id is ignored.
 */
const readPrediction = ({ teams, needsWinner }: Game, payload: unknown): Outcome => {
  const sent = payload as Partial<Outcome> | null | undefined;
  const goalsOf = (teamID: number) => {
    // A missing score becomes -1, and so fails the same check as a negative one.
    const goals = sent?.score?.[teamID] ?? -1;
    if (!Number.isSafeInteger(goals) || goals < 0)
      throw invalidFields({ score: ['Each team needs its goals.'] });
    return goals;
  };
  const [home, away] = teams;
  const score = { [home.id]: goalsOf(home.id), [away.id]: goalsOf(away.id) };
  if (!needsWinner || score[home.id] !== score[away.id]) return { score };
  const winner = teams.find(({ id }) => id === sent?.tie_winner_id);
  if (!winner) throw invalidFields({ tie_winner_id: ['A tie needs a winner.'] });
  return { score, tie_winner_id: winner.id };
};

export const betRoutes = router()
  .get(`${VENUE_TOURNAMENT_PATH}/user_info`, (c) => {
    const user = signedInUser(c);
    // A user who isn't in the standings gets an empty list of bets and no ranking info.
    const own = standings(c.var.world, requestedOffer(c)).find(({ userID }) => userID === user.id);
    return c.json({
      data: {
        user_ranking_info: own && { winner_points: own.winnerPoints, score_points: own.scorePoints },
        bets: own?.bets.map(serializeBet) ?? [],
      },
    });
  })
  // Both verbs set the user's one bet on the game, so that a request that the app repeats does no harm.
  .on(
    'POST',
    ['add', 'update'].map((verb) => `${VENUE_TOURNAMENT_PATH}/games/:game/bets/${verb}`),
    async (c) => {
      const { world } = c.var;
      const user = signedInUser(c);
      const { payload } = await readBody(c);
      const offer = requestedOffer(c);
      const game = offer.tournament.games.find(({ id }) => String(id) === c.req.param('game'));
      if (!game) throw notFound();
      const now = world.now().getTime();
      if (!isOpenForBets(game, now))
        throw new HttpError(403, { description: 'This game takes no bets now.' });
      const prediction = readPrediction(game, payload);

      const bets = placedBets(world);
      // The venue's offer is part of the key, so a user may bet on the same game at two venues.
      // Nothing is awaited between this search and the push, so two requests at once can't both
      // add a bet.
      const earlier = bets.find(
        (bet) => bet.userID === user.id && bet.venueTournamentID === offer.id && bet.gameID === game.id,
      );
      // The stored bet is changed in place, and keeps its id and its placedAt.
      if (earlier) return c.json({ data: serializeBet(Object.assign(earlier, { prediction })) });
      const bet = {
        id: bets.length + 1,
        userID: user.id,
        venueTournamentID: offer.id,
        gameID: game.id,
        prediction,
        placedAt: now,
      };
      bets.push(bet);
      return c.json({ data: serializeBet(bet) });
    },
  );
