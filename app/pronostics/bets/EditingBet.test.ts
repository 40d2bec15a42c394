/*
 * Checks how edits change a bet, by running a list of steps over a stored or missing bet and
 * comparing the resulting payload and the need for a winner. The games come from a fixture whose
 * participants have the ids 1 and 2, at the indexes 0 and 1.
 */
import { gameWith, NOW } from '../pronosticsFixtures';
import type { BetPayload } from './betRecord';
import { EditingBet } from './EditingBet';

// A winner can only be chosen while the game can be bet on, so the clock is held at a fixed
// moment.
beforeAll(() => jest.useFakeTimers({ now: NOW }));

/** A step sets the goals of a side or, without goals, chooses that side as the winner. */
type Step = [side: number, goals?: number];

const edit = (slug: string, stored: BetPayload | undefined, steps: Step[]) =>
  steps.reduce(
    (bet, [side, goals]) => {
      const edits =
        goals === undefined
          ? bet.setTieWinnerIdToParticipantWithIndex(side)
          : bet.updateGoalsForParticipantWithIndex(side, goals);
      // An operation returns only the next edits, so each step needs a new EditingBet over the
      // same game.
      return new EditingBet(bet.game, edits.editingScore, edits.editingTieWinnerID);
    },
    new EditingBet(gameWith({ bet_type: { slug } }, stored)),
  );

/**
 * In the last case, 2 goals for side 0 break the tie and set the winner to null. Going back to 1
 * makes it 1 - 1 again, but null still hides the stored winner 2.
 */
const storedTie = { score: { 1: 1, 2: 1 }, tie_winner_id: 2 };

// prettier-ignore
test.each<[string, BetPayload | undefined, Step[], BetPayload, boolean]>([
  ['an untouched bet is a tie without a winner', undefined, [], { score: { 1: 0, 2: 0 } }, true],
  ['a tie takes a winner', undefined, [[0]], { score: { 1: 0, 2: 0 }, tie_winner_id: 1 }, false],
  ['a lead takes no winner', undefined, [[0, 1], [1]], { score: { 1: 1, 2: 0 } }, false],
  ['a stored tie keeps its winner', storedTie, [], storedTie, false],
  ['breaking a tie clears its winner for good', storedTie, [[0, 2], [0, 1]], { score: storedTie.score }, true],
])('%s', (_, stored, steps, payload, lacksTieWinner) => {
  const bet = edit('game-score-winner', stored, steps);
  expect([bet.payload, bet.lacksTieWinner]).toEqual([payload, lacksTieWinner]);
});

test('a bet on the score alone neither takes nor needs a winner', () => {
  const bet = edit('game-score', undefined, [[0]]);
  expect([bet.payload, bet.lacksTieWinner]).toEqual([{ score: { 1: 0, 2: 0 } }, false]);
});
