/*
 * Checks how fetched pages, additions and removals change a list of ids, and how page requests and
 * their cursors are built. The reducer tests pass a prepared state and a hand-made action to one
 * shared reducer, then read list 7 back. Most need a single action, but the test of additions
 * during a load chains several, because its outcome depends on their order.
 */
import { List, Map } from 'immutable';

import type { AnyAction as Action } from './actions';
import {
  createFetchItemsPageAction,
  createGetOldestItemDateSelector,
  getNextPage,
  type PageRecords,
  PaginationData,
  paginationDataReducer,
} from './pagination';

const reducer = paginationDataReducer({
  fetchType: 'FAN_WALL_FETCH_VENUE_POSTS',
  addType: 'FAN_WALL_UPLOAD_POST',
  deleteType: 'FAN_WALL_DELETE_POST',
  reportType: 'FAN_WALL_SUBMIT_REPORT_POST',
  keyField: 'venueID',
  idField: 'postID',
  extraHandlers: { RESET: (state) => state.clear() },
});

/**
 * The defaults describe page 1 of 25 records at 10 per page, so more remain to fetch unless a test
 * lowers `totalCount`.
 */
const page = (
  ids: number[],
  { isFirstPage = true, keepsRest = false, totalCount = 25, currentPage = 1 } = {},
): Action => ({
  type: 'FAN_WALL_FETCH_VENUE_POSTS',
  phase: 'success',
  payload: { data: ids.map((id) => ({ id })), totalCount, currentPage, totalPages: 3, perPage: 10 },
  meta: { venueID: 7, isFirstPage, keepsRest },
});

/**
 * `addedIDs` stays empty here, so a first page may drop any of these ids.
 */
const holding = (...ids: number[]): PageRecords =>
  Map([[7, PaginationData({ ids: List(ids), hasMore: true })]]);
const idsAfter = (state: PageRecords | undefined, action: Action) =>
  reducer(state, action).get(7)?.ids.toArray();

test('the first page replaces a list, and a later page appends only new records', () => {
  expect(idsAfter(holding(9, 8, 7), page([5, 4]))).toEqual([5, 4]);
  // The union keeps the old order and skips 7 and 8, which the list already has, so only 6 and 5
  // are appended.
  expect(idsAfter(holding(9, 8, 7), page([7, 6, 8, 5], { isFirstPage: false }))).toEqual([9, 8, 7, 6, 5]);
  expect(idsAfter(undefined, page([3], { isFirstPage: false }))).toEqual([3]);
});

test.each([
  ['keeps what follows it', [11, 9], {}, [11, 9, 7, 6]],
  ['replaces a list that has moved on by more than a page', [13, 12], {}, [13, 12]],
  ['replaces the list when there is no more', [11, 9], { totalCount: 2 }, [11, 9]],
])('a first page that is read again %s', (_, ids, counts, expected) => {
  // With 11 and 9 loaded, 9 is the last shared id, so 7 and 6 behind it stay, while 10 before it
  // goes. Without a shared id, or with nothing more to fetch, the page replaces the list.
  expect(idsAfter(holding(10, 9, 7, 6), page(ids, { keepsRest: true, ...counts }))).toEqual(expected);
});

test.each([
  [{ totalCount: 25, currentPage: 1 }, true],
  [{ totalCount: 2, currentPage: 1 }, false],
  [{ totalCount: 13, currentPage: 2 }, true],
  [{ totalCount: 12, currentPage: 2 }, false],
])('a page of 2 with %j leaves more to fetch: %s', (counts, hasMore) => {
  // More remains when the total exceeds the full pages before this one plus the records in it. For
  // page 2 that is 10 + 2 = 12, so a total of 13 leaves more and 12 doesn't.
  expect(reducer(undefined, page([1, 2], counts)).get(7)?.hasMore).toBe(hasMore);
});

test('a new record appears once, at the front', () => {
  const add: Action = {
    type: 'FAN_WALL_UPLOAD_POST',
    phase: 'success',
    payload: { id: 8 },
    meta: { venueID: 7 },
  };
  expect(idsAfter(undefined, add)).toEqual([8]);
  // Nobody knows yet whether it is the only one.
  expect(reducer(undefined, add).get(7)?.hasMore).toBe(true);
  // The id is deleted before it is put in front, so 8 moves instead of appearing twice.
  expect(idsAfter(holding(9, 8, 7), add)).toEqual([8, 9, 7]);
  expect(idsAfter(holding(9), { ...add, phase: 'start' })).toEqual([9]);
});

test('a record that was added while the first page was loading stays until it is deleted or that page is loaded again', () => {
  const add = (id: number): Action => ({
    type: 'FAN_WALL_UPLOAD_POST',
    phase: 'success',
    payload: { id },
    meta: { venueID: 7 },
  });
  // Starting a first page empties `addedIDs` but leaves the visible ids alone. Only additions
  // after this point outlive the response.
  const load: Action = { ...page([]), phase: 'start' };
  const deletion: Action = {
    type: 'FAN_WALL_DELETE_POST',
    phase: 'success',
    meta: { venueID: 7, postID: 10 },
  };
  const steps = [add(8), load, add(9), add(10), deletion, page([8, 7]), load, page([7])];
  let state: PageRecords | undefined;
  // Each step feeds its state to the next. The page with 8 and 7 keeps 9, which was added after
  // the load began, but not 10, which the deletion also took out of `addedIDs`. The second load
  // forgets 9, so the last page leaves only 7.
  const lists = steps.map((action) => (state = reducer(state, action)).get(7)?.ids.toArray());
  expect(lists).toEqual([[8], [8], [9, 8], [10, 9, 8], [9, 8], [9, 8, 7], [9, 8, 7], [7]]);
});

describe('a record is removed from its list', () => {
  // A 422 removes a reported record only when `reportable_id` carries this code, whereas for a
  // deletion the status is enough.
  const goneReport = { status: 422, json: { errors: { reportable_id: [{ code: '4222' }] } } };
  test.each([
    ['FAN_WALL_DELETE_POST', 'success', undefined, true],
    ['FAN_WALL_DELETE_POST', 'failure', { status: 404 }, true],
    ['FAN_WALL_DELETE_POST', 'failure', { status: 422 }, true],
    ['FAN_WALL_DELETE_POST', 'failure', { status: 500 }, false],
    ['FAN_WALL_DELETE_POST', 'failure', new TypeError('Network request failed'), false],
    ['FAN_WALL_DELETE_POST', 'start', undefined, false],
    ['FAN_WALL_SUBMIT_REPORT_POST', 'success', undefined, true],
    ['FAN_WALL_SUBMIT_REPORT_POST', 'failure', { status: 404 }, true],
    ['FAN_WALL_SUBMIT_REPORT_POST', 'failure', goneReport, true],
    [
      'FAN_WALL_SUBMIT_REPORT_POST',
      'failure',
      { status: 422, json: { errors: { reason: ['too long'] } } },
      false,
    ],
    ['FAN_WALL_SUBMIT_REPORT_POST', 'failure', { status: 422 }, false],
  ] as const)('%s %s %j: %s', (type, phase, payload, leaves) => {
    const action = { type, phase, payload, meta: { venueID: 7, postID: 8 } };
    expect(idsAfter(holding(9, 8, 7), action)).toEqual(leaves ? [9, 7] : [9, 8, 7]);
  });

  // The removal starts from an empty default list and stores it, so the result is an empty list
  // and not undefined.
  test('even when the list was never fetched', () => {
    expect(
      idsAfter(undefined, {
        type: 'FAN_WALL_DELETE_POST',
        phase: 'success',
        meta: { venueID: 7, postID: 8 },
      }),
    ).toEqual([]);
  });
});

test('a list can have extra handlers', () => {
  expect(reducer(holding(1), { type: 'RESET' }).size).toBe(0);
  const state = holding(1);
  // An unhandled action returns the very same state object, so comparisons by identity see no
  // change.
  expect(reducer(state, { type: 'OTHER' })).toBe(state);
});

test('a page action requests records older than the cursor and reads the envelope', async () => {
  const json = {
    data: [{ id: 1, text: 'a' }],
    meta: { total_records: 12, current_page: 1, total_pages: 2, per_page: '10' },
  };
  const get = jest.fn().mockResolvedValue({ json });
  const fetchPosts = createFetchItemsPageAction(
    'FAN_WALL_FETCH_VENUE_POSTS',
    (venueID, number, olderThan?: string) => `venues/${venueID}?page=${number}&olderThan=${olderThan}`,
    (posts: { id: number }[]) => posts.map(({ id }) => ({ id })),
    'venueID',
  );

  const { promise, meta } = fetchPosts({ get }, 7, '2024-05-01');
  // The URL asks for page 1 even with a cursor, because the date does the paging.
  expect(get).toHaveBeenCalledWith('venues/7?page=1&olderThan=2024-05-01');
  // `toEqual` ignores undefined fields, so the unset `keepsRest` doesn't matter here, nor do the
  // missing `links` below.
  expect(meta).toEqual({ venueID: 7, isFirstPage: false });
  expect(await promise).toEqual({
    data: [{ id: 1 }],
    totalCount: 12,
    currentPage: 1,
    totalPages: 2,
    perPage: 10,
  });
  expect(fetchPosts({ get }, 7).meta).toEqual({ venueID: 7, isFirstPage: true });
});

test('the next page is found by page number, or by the date of the oldest record', () => {
  const pages = Map([[12, { current_page: 3 }]]);
  // The string '12' is parsed to match the numeric key and gives 3 + 1 = 4. An unknown list counts
  // as page 0, so its next page is 1.
  expect([getNextPage(12, pages), getNextPage('12', pages), getNextPage(5, pages)]).toEqual([4, 4, 1]);

  const getOldest = createGetOldestItemDateSelector((list: List<{ createdAt: string }>) => list);
  // The selector takes the last entry without comparing dates, so it relies on a list sorted
  // newest first.
  expect(getOldest(List([{ createdAt: 'new' }, { createdAt: 'old' }]))).toBe('old');
  expect(getOldest(List())).toBeNull();
});
