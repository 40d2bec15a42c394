/*
 * Checks how `progressAfter` counts a page that has just arrived, depending on its length and on
 * the time at which the ranking last changed.
 */
import { parseRanking } from './standingsRecords';
import { progressAfter } from './useRankingPages';

const EARLIER = '2030-05-15T10:00:00Z';
const LATER = '2030-05-15T12:00:00Z';

test.each([
  ['a full page counts', 2, 10, EARLIER, 2],
  ['a short page is requested again', 2, 3, EARLIER, 1],
  ['a newer ranking starts over', 2, 10, LATER, undefined],
  ['a newer first page needs no second request', 1, 10, LATER, 1],
  ['a ranking without a time can still be paged', 2, 10, null, 2],
])('%s', (_, page, length, updated_at, lastFullPage) => {
  const response = parseRanking({
    data: Array(length).fill({ winner_points: 0, score_points: 0 }),
    updated_at,
  });
  // The pages before this one count as full and date from `EARLIER`. A restart returns null, which
  // the optional chaining below turns into the expected `undefined`.
  const progress = progressAfter({ lastFullPage: page - 1, updatedAt: new Date(EARLIER) }, page, response);
  expect(progress?.lastFullPage).toBe(lastFullPage);
});
