/*
 * Checks the states that a game derives from the clock, the winner and goals that it reads from a
 * result text, and the sorting of phase names. The games are built by gameWith from a few server
 * fields, so the parsing of those fields is tested along with the model.
 */
import { gameWith, inHours, NOW } from '../pronosticsFixtures';
import type { ServerGame } from './gameRecord';
import { sortPhaseNames } from './matchPhases';

// The clock stands still at NOW, which lets the rows below test the exact moment at which a state
// begins or ends.
beforeAll(() => jest.useFakeTimers({ now: NOW }));

// A start that equals now counts as begun and an end that equals now as over. Null dates compare
// as 0: betting is then open since the epoch, and the game has ended. Unreadable dates satisfy no
// comparison, so the last row has no state.
test.each<[Partial<ServerGame>, string[]]>([
  [{ pronosticable_from: inHours(0) }, ['canBeBet']],
  [{ pronosticable_until: inHours(0), starting_datetime: inHours(0) }, ['isOnGoing']],
  [{ pronosticable_until: null, starting_datetime: null, ending_datetime: inHours(0) }, ['hasEnded']],
  [{ pronosticable_from: null, ending_datetime: null }, ['canBeBet', 'hasEnded']],
  [{ pronosticable_from: 'soon', ending_datetime: 'later' }, []],
])('a game with %j is in the states %j', (fields, states) => {
  const game = gameWith(fields);
  expect((['canBeBet', 'isOnGoing', 'hasEnded'] as const).filter((state) => game[state])).toEqual(states);
});

// In the fourth row the goals of participant 1 are no number and are dropped, so there is a dash
// and no winner although the other side has 1.
test.each([
  ['{"score":{"1":2,"2":1}}', true, false, 2],
  ['{"score":{"1":1,"2":1},"tie_winner_id":2}', false, true, 1],
  ['{"score":{"1":1,"2":1}}', false, false, 1],
  ['{"score":{"1":{},"2":1}}', false, false, '-'],
  ['{"score', false, false, '-'],
])('the result %s names its winner and goals', (result, ...expected) => {
  const game = gameWith({ result });
  expect([game.isFirstParticipantWinner, game.isSecondParticipantWinner, game.firstParticipantGoals]).toEqual(
    expected,
  );
});

test('phases are sorted in the order of play, after those that have no place in it', () => {
  const names = [
    ['FINAL'],
    ['GROUP', 'B'],
    ['CHAMPIONSHIP'],
    ['GROUP', 'G'],
    ['FRIENDLY'],
    ['GROUP', 'A'],
  ].map(([match_phase, group]) =>
    gameWith({ additional_data: JSON.stringify({ match_phase, group }) }).getCurrentPhaseText('en'),
  );
  // The unknown phase has an empty text and group G is not among the listed groups, so both get
  // index -1 and only the alphabet orders them.
  expect(sortPhaseNames(names, 'en')).toEqual(['', 'Group G', 'Championship', 'Group A', 'Group B', 'Final']);
});
