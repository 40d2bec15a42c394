/*
 * Tests the predictions through HTTP requests, from placing a bet to its points and the ranking.
 * Games are named by their distance from the live one, because their ids follow the clock of the
 * test world. Moving that clock is what ends games and lets results and points appear.
 */
import { accountID } from '../accounts/demo/people';
import { demoAccounts } from '../demo/accounts';
import { testClient } from '../testClient';
import { championshipGame, championshipGameIDAt, LAST_CUP_GAME_ID } from './demo/games';
import type { Game } from './Tournament';

const VENUE = 'api/pronostic/venues/1201';
const as = demoAccounts.newcomer;

const setUp = () => {
  const client = testClient();
  const liveID = championshipGameIDAt(client.world.now().getTime());
  const bet = (game: Game, payload: unknown) =>
    client.fetchJSON(`${VENUE}/tournaments/1/games/${game.id}/bets/add`, {
      method: 'POST',
      body: { payload },
      as,
    });
  const read = async (path: string) => (await client.fetchJSON(`${VENUE}/${path}`, { as })).body.data;
  // 0 is the live game, negative steps are games that have ended and positive ones are still to
  // come.
  return { ...client, bet, read, gameAfter: (steps: number) => championshipGame(liveID + steps) };
};

test('takes bets only inside the betting window, with whole goals and a winner where a tie needs one', async () => {
  const { bet, gameAfter } = setUp();
  const statusOf = async (game: Game, home: unknown, away: unknown) =>
    (await bet(game, { score: { [game.teams[0].id]: home, [game.teams[1].id]: away } })).status;
  // Championship games with an even id need a winner, so one of the next two does.
  const shootOut = gameAfter(1).needsWinner ? gameAfter(1) : gameAfter(2);

  // Game -1 is over and game 0 has started. Betting opens four games ahead, so for game 5 it opens
  // only when game 1 starts.
  for (const closed of [-1, 0, 5]) expect(await statusOf(gameAfter(closed), 1, 0)).toBe(403);
  // The last value, 0, is a valid goal count, but it makes a 0–0 tie without the winner that this
  // game needs.
  for (const goals of [-1, 1.5, '2', undefined, 0]) expect(await statusOf(shootOut, goals, 0)).toBe(422);
  expect(await statusOf(shootOut, 1, 0)).toBe(200);
});

test('hides the result until the game has ended, then scores the bet, also days later', async () => {
  const { world, bet, read, gameAfter } = setUp();
  const game = gameAfter(1);
  const resultSent = async () =>
    (await read('tournaments'))[0].games.find(({ id }: Game) => id === game.id).result;
  await bet(game, game.result);
  // Betting again has to replace the first bet, so a single one with id 1 is expected below.
  await bet(game, game.result);
  expect(await resultSent()).toBeNull();
  expect((await read('tournaments/1/user_info')).bets).toEqual([
    { id: 1, game_id: game.id, payload: JSON.stringify(game.result) },
  ]);
  const before = await read('tournaments/1/ranking?page=1');
  // Every page has to carry the same time, since a newer one sends the app back to its first page.
  expect((await read('tournaments/1/ranking?page=2')).updated_at).toBe(before.updated_at);

  // Three days are 36 games of two hours, fewer than the 54 after which the list begins anew.
  world.setClock(new Date(game.endsAt + 3 * 86_400_000));
  expect(JSON.parse(await resultSent())).toEqual(game.result);
  expect((await read('tournaments/1/user_info')).user_ranking_info).toEqual({
    winner_points: 3,
    score_points: 5,
  });
  // ISO dates in UTC sort as text in the order of time.
  expect((await read('tournaments/1/ranking?page=1')).updated_at > before.updated_at).toBe(true);
});

test('games keep their points for days, but don’t pile up', async () => {
  const { world, read } = setUp();
  const start = world.now().getTime();
  const endedGamesAfter = async (hours: number) => {
    world.setClock(new Date(start + hours * 3_600_000));
    return (await read('tournaments'))[0].games.filter(
      ({ id, result }: Game) => id > LAST_CUP_GAME_ID && result,
    ).length;
  };
  const counts = [];
  // Five games have ended at first. After 12 hours there are 6 more, and after 106 hours 53 more,
  // which makes 58. At 108 hours the 54th added game makes the list begin anew with 5, and setting
  // the clock back does the same.
  for (const hours of [0, 12, 106, 108, 0]) counts.push(await endedGamesAfter(hours));
  expect(counts).toEqual([5, 11, 58, 5, 5]);
});

test("keeps rankings from guests, and a private user's standings from visitors", async () => {
  const { fetchJSON } = setUp();
  const path = `api/pronostic/user/list_by_user?user_id=${accountID(demoAccounts.private)}`;
  expect((await fetchJSON(`${VENUE}/tournaments/1/ranking`)).status).toBe(401);
  // A visitor gets an empty list instead of an error, while the owner sees both tournaments.
  expect((await fetchJSON(path, { as })).body.data).toEqual([]);
  expect((await fetchJSON(path, { as: demoAccounts.private })).body.data).toHaveLength(2);
});
