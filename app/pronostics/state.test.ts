/*
 * Runs the feature's real actions, reducers and selectors together in a Redux store, with only the
 * HTTP client mocked. `setUp` loads the tournaments of venue 5 and then what the venue offers of
 * them. Each test then queues a response, dispatches the action that consumes it, and reads the
 * outcome through the selectors or the state. The order matters, because the mock hands out its
 * responses in the order in which they were queued.
 */
import { applyMiddleware, combineReducers, createStore, type Store } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import type { Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';

import { valueFor } from './ByVenueTournament';
import { NOW, serverGame, serverTournament } from './pronosticsFixtures';
import { pronostics } from './state';
import {
  getVenueTournament,
  getVenueTournaments,
  type PronosticsState,
} from './tournaments/tournamentsSelectors';

// Whether a game is live, coming or ended depends on the current time, so the clock is fixed at
// the moment the fixtures count from.
beforeAll(() => jest.useFakeTimers({ now: NOW }));

const { actions } = pronostics;
const key = { venueID: 5, tournamentID: 1 };
const spec = (tournament_id: number, game_ids: number[]) => ({ tournament_id, game_ids, translations: [] });

/** The venue offers five of the games of tournament 1, and a tournament whose record is malformed. */
const setUp = async () => {
  const get = jest.fn();
  const store = createStore(
    combineReducers<Record<string, unknown>>({ ...pronostics.reducers, currentLocale: () => 'en' }),
    applyMiddleware(withExtraArgument({ get, post: get }), promiseMiddleware),
  ) as unknown as Omit<Store<PronosticsState>, 'dispatch'> & { dispatch: Dispatch };
  // Queues one response and returns `dispatch`, so that `respond(data)(action)` reads as one step.
  // The mock returns itself, which is truthy, and so the `&&` yields `dispatch`.
  const respond = (data: unknown) => get.mockResolvedValueOnce({ json: { data } }) && store.dispatch;

  // The numbers are hours from now, and the ids follow the position: game 1 began 90 hours ago,
  // game 3 one hour ago, and game 6 begins in 5 hours.
  const games = [-90, 20, -1, 10, -30, 5].map((hours, index) => serverGame(index + 1, hours));
  // The venue offers this game too, but without participants it doesn't appear among the
  // tournament's games.
  const undecided = serverGame(7, 1, { participants: [] });
  await respond([serverTournament(1, [...games, undecided]), { id: 2 }])(actions.fetchVenueTournaments(5));
  // Game 6 is left out of the offer, and the null stands for an unreadable entry that must not
  // spoil the others.
  await respond([spec(1, [1, 2, 3, 4, 5, 7]), spec(2, []), null])(actions.fetchVenueTournamentsSpecs(5));
  return { store, get, respond, tournament: () => getVenueTournament(store.getState(), key) };
};

test('a venue lists its readable tournaments, with the offered games live first, then coming, then ended', async () => {
  const { store, tournament } = await setUp();
  expect(getVenueTournaments(store.getState(), key)).toHaveLength(1);
  // Game 3 is live. Games 4 and 2 begin in 10 and 20 hours, and games 5 and 1 began 30 and 90
  // hours ago.
  expect(tournament()?.games.map(({ id }) => id)).toEqual([3, 4, 2, 5, 1]);
  expect(tournament()).toMatchObject({ name: 'Trophée', description: '', prizes: null });
  expect(tournament()?.getDataForTournamentListCell('en')).toMatchObject({
    overline: '',
    meta: '5 Games | ',
  });
});

test('fetching a venue tournament again replaces its entry', async () => {
  const { store, respond } = await setUp();
  // The request names the venue's own record of the tournament, 11, and the response gives the
  // venue's id as text. The entry must still land under venue 5 and tournament 1 instead of adding
  // a second one.
  await respond({ ...spec(1, [2]), venue: { id: '5' } })(actions.fetchVenueTournament(11));
  expect(getVenueTournaments(store.getState(), key).map(({ games }) => games.length)).toEqual([1]);
});

test('a tournament that its venue no longer offers stays for those who have it open', async () => {
  const { store, respond, tournament } = await setUp();
  // The new offer leaves out tournament 1, so the list loses it while the lookup by key still
  // finds it with its five games.
  await respond([spec(2, [])])(actions.fetchVenueTournamentsSpecs(5));
  expect(getVenueTournaments(store.getState(), key)).toEqual([]);
  expect(tournament()?.games).toHaveLength(5);
});

test('a bet rebuilds only its game, survives an unreadable list of bets, and goes with the logout', async () => {
  const { store, respond, tournament } = await setUp();
  store.dispatch(actions.acceptPronosticsTermsAndConditions());
  const before = tournament()?.games ?? [];
  // Both the payload, which is broken JSON, and the points, which are an object instead of a
  // number, are unreadable. The bet still counts as placed, with 0 points.
  const bet = { id: 1, game_id: 4, payload: '{', points_earned: { winner_prediction_points: { a: 1 } } };
  await respond(bet)(actions.addBetToGame(5, 1, 4, { score: {} }));
  await respond({ bets: [null] })(actions.fetchVenueTournamentUserInfo(5, 1));
  // The filter compares by identity, so a game that was rebuilt without need would show up here as
  // an extra entry.
  expect(tournament()?.games.filter((game) => !before.includes(game))).toMatchObject([
    { id: 4, hasCurrentBet: true, earnedPointsByCorrectWinner: 0 },
  ]);

  // The acceptance of the terms outlives the reset, unlike the tournaments and the bets.
  store.dispatch({ type: 'RESET' });
  expect(tournament()).toBeUndefined();
  expect(store.getState().venueTournamentsUserBets.size).toBe(0);
  expect(store.getState().pronosticsTermsAndConditionsAccepted).toBe(true);
});

test('a slow list of bets keeps the bets that were placed or changed meanwhile, and replaces the others', async () => {
  const { store, get, respond } = await setUp();
  const bet = (game_id: number, id: number) => ({ id, game_id });
  await respond({ bets: [bet(2, 1), bet(3, 1), bet(5, 1)] })(actions.fetchVenueTournamentUserInfo(5, 1));

  // The promise below replaces this placeholder at once, so the test can answer the first request
  // after the two bets have been placed.
  let respondLate = (_: unknown) => {};
  get.mockReturnValueOnce(new Promise((resolve) => (respondLate = resolve)));
  const slow = store.dispatch(actions.fetchVenueTournamentUserInfo(5, 1));
  await respond(bet(4, 3))(actions.addBetToGame(5, 1, 4, { score: {} }));
  await respond(bet(2, 3))(actions.updateBetForGame(5, 1, 2, { score: {} }));
  // This answer was composed before the bets on games 4 and 2, so it lacks the first and has an
  // old version of the second.
  respondLate({ json: { data: { bets: [bet(2, 1), bet(3, 2)] } } });
  await slow;

  const bets = valueFor(store.getState().venueTournamentsUserBets, key);
  // Game 2 keeps its newer bet 3 and game 4 its new one. Game 3 takes bet 2 from the list, and
  // game 5 loses its bet because the list no longer has it.
  expect(bets?.map(({ id }) => id).toObject()).toEqual({ 2: 3, 3: 2, 4: 3 });
});

test('a ranking page drops the pages after it', async () => {
  const { respond, tournament } = await setUp();
  const lengths = [];
  // Going back to page 2 drops page 3, and going back to page 1 drops page 2 as well.
  for (const page of [1, 2, 3, 2, 1]) {
    await respond({ data: Array(10).fill({}) })(actions.fetchVenueTournamentRanking(5, 1, page));
    lengths.push(tournament()?.ranking.length);
  }
  expect(lengths).toEqual([10, 20, 30, 20, 10]);
  expect(tournament()?.ranking[0]?.user.isDisabled()).toBe(true);
});
