/*
 * Runs the fan wall's reducers without a store or a network. Hand-made actions are folded over one
 * loaded state, and the results are mostly read through the selectors. The cases cover what
 * disappears after an answer, how likes are counted, what late responses may overwrite, and how
 * drafts, terms and the report drawer behave.
 */
import { combineReducers } from 'redux';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { FanWallActionTypes as types } from '@/core/actionTypes/FanWallActionTypes';
import { ApiResponse } from '@/core/http/ApiResponse';
import type { AnyAction as Action } from '@/core/store/actions';

import { parseComments } from './comments/commentParser';
import { getCommentsForPost } from './comments/commentSelectors';
import { commentKey, postKey } from './entries/entryKeys';
import { parsePosts, type ServerPost } from './posts/postParser';
import { getPost, getPostsForVenue } from './posts/postSelectors';
import { fanWall } from './state';

const reducer = combineReducers(fanWall.reducers);

/**
 * The same meta fits every kind of action. It points at post p1 and comment c1, both by bob, while
 * the author ann wrote p2 and c2.
 */
const meta = { venueID: 7, postID: 'p1', commentID: 'c1', authorID: 'ann' };
const refusal = (status: number, json?: object) => new ApiResponse({ status } as Response, json);

const start = (type: string): Action => ({ type, phase: 'start', meta });
const success = (type: string, payload?: unknown): Action => ({ type, phase: 'success', payload, meta });
const failure = (type: string, status: number, json?: object): Action => ({
  type,
  phase: 'failure',
  payload: refusal(status, json),
  meta,
});
const page = (type: string, data: unknown[]): Action => ({
  ...success(type, { data, totalCount: 2, perPage: 10, currentPage: 1 }),
  meta: { ...meta, isFirstPage: true },
});

/**
 * Each call parses new objects, so that a refresh brings equal posts that are not identical to the
 * stored ones.
 */
const postsPage = () =>
  page(
    types.FAN_WALL_FETCH_VENUE_POSTS,
    parsePosts([
      { id: 'p1', postable_id: 7, poster: { id: 'bob' }, likes_quantity: 3, comments_quantity: 2 },
      { id: 'p2', postable_id: 7, poster: { id: 'ann' }, created_at: '2030-05-15T10:00:00.000Z' },
    ]),
  );
const commentsPage = page(
  types.FAN_WALL_FETCH_POST_COMMENTS,
  parseComments([
    { id: 'c1', commentable_id: 'p1', commenter: { id: 'bob' } },
    { id: 'c2', commentable_id: 'p1', commenter: { id: 'ann' } },
  ]),
);

/**
 * The unknown first action only produces the initial state. Then the loaded state has the posts p1
 * and p2, and the comments c1 and c2 under p1.
 */
const loaded = [postsPage(), commentsPage].reduce(reducer, reducer(undefined, { type: 'INIT' }));
/**
 * Every call starts from the same loaded state, which works only as long as no reducer mutates it.
 */
const after = (...actions: Action[]) => actions.reduce(reducer, loaded);
const ids = (entries: { id: string }[]) => entries.map(({ id }) => id).join(' ');

// The columns are the action, the venue's remaining posts, the remaining comments of p1 and its
// comment count, which is undefined once p1 is gone. A 404 removes its target, and so does a 422
// for a like or a comment edit, whereas a 500 or a 403 removes nothing. A 422 that complains about
// the content of a report leaves the post alone. Reporting or blocking ann removes p2 and c2, but
// the count of p1 stays 2.
test.each([
  [failure(types.FAN_WALL_FETCH_POST, 404), 'p2', 'c1 c2', undefined],
  [failure(types.FAN_WALL_EDIT_POST, 500), 'p1 p2', 'c1 c2', 2],
  [failure(types.FAN_WALL_DELETE_POST, 403), 'p1 p2', 'c1 c2', 2],
  [failure(types.FAN_WALL_LIKE_POST, 422), 'p2', 'c1 c2', undefined],
  [failure(types.FAN_WALL_CREATE_COMMENT, 404), 'p2', 'c1 c2', undefined],
  [success(types.FAN_WALL_CREATE_COMMENT, { id: 'c3', commenter: {} }), 'p1 p2', 'c3 c1 c2', 3],
  [failure(types.FAN_WALL_EDIT_COMMENT, 422), 'p1 p2', 'c2', 1],
  [failure(types.FAN_WALL_DELETE_COMMENT, 404), 'p1 p2', 'c2', 1],
  [success(types.FAN_WALL_SUBMIT_REPORT_COMMENT), 'p1 p2', 'c2', 1],
  [failure(types.FAN_WALL_SUBMIT_REPORT_COMMENT, 404), 'p1 p2', 'c2', 1],
  [failure(types.FAN_WALL_LIKE_COMMENT, 404), 'p1 p2', 'c2', 1],
  [failure(types.FAN_WALL_SUBMIT_REPORT_POST, 422, { errors: { content: [] } }), 'p1 p2', 'c1 c2', 2],
  [success(types.FAN_WALL_SUBMIT_REPORT_USER), 'p1', 'c1', 2],
  [{ ...success('BLOCK_PAIRVO_USER'), meta: { userID: 'ann' } }, 'p1', 'c1', 2],
  [{ type: actionTypes.RESET }, '', '', undefined],
])('what is left after $type $phase', (action, posts, comments, commentsQuantity) => {
  const state = after(action);
  expect(ids(getPostsForVenue(state, meta))).toBe(posts);
  expect(ids(getCommentsForPost(state, meta))).toBe(comments);
  expect(getPost(state, meta)?.commentsQuantity).toBe(commentsQuantity);
});

const { FAN_WALL_LIKE_POST: LIKE, FAN_WALL_UNLIKE_POST: UNLIKE } = types;

/**
 * The server's copy has 4 likes instead of 3: another person's like has come in meanwhile, and the
 * pending own one is not in it.
 */
const editedWithAnotherLike = success(
  types.FAN_WALL_EDIT_POST,
  parsePosts([{ id: 'p1', postable_id: 7, poster: { id: 'bob' }, likes_quantity: 4 }])[0],
);

// The last two columns show that userHasLiked changes at the press, but the count only with the
// answer. A like goes from true and 3 to true and 4. If a refused like was pressed again, its
// failure must not undo the later press, and the successful unlike subtracts nothing, because no
// like was counted: the result is false and 3.
test.each([
  ['a pending like', [start(LIKE)], true, 3],
  ['a like', [start(LIKE), success(LIKE)], true, 4],
  ['a refused like', [start(LIKE), failure(LIKE, 403)], false, 3],
  ['two quick presses', [start(LIKE), start(UNLIKE), success(LIKE), success(UNLIKE)], false, 3],
  ['a refused unlike', [start(LIKE), success(LIKE), start(UNLIKE), failure(UNLIKE, 500)], true, 4],
  [
    'a refused like that was pressed again',
    [start(LIKE), start(UNLIKE), failure(LIKE, 500), success(UNLIKE)],
    false,
    3,
  ],
  ["a like during an edit that brings another person's", [start(LIKE), editedWithAnotherLike], true, 4],
  ['a like after such an edit', [start(LIKE), editedWithAnotherLike, success(LIKE)], true, 5],
  ['two quick presses offline', [start(LIKE), start(UNLIKE), failure(LIKE, 0), failure(UNLIKE, 0)], false, 3],
])('%s', (_, actions, userHasLiked, likesQuantity) => {
  expect(getPost(after(...actions), meta)).toMatchObject({ userHasLiked, likesQuantity });
});

test('a like and a refresh keep the models of unchanged posts', () => {
  const unchanged = getPostsForVenue(loaded, meta)[1];
  // This compares identity, not content: the refresh parsed p2 anew, yet the selector must return
  // the old model.
  expect(getPostsForVenue(after(start(LIKE), postsPage()), meta)[1]).toBe(unchanged);
});

test.each([
  ['before', [success(LIKE)], []],
  ['after', [], [success(LIKE)]],
])(
  'a response that was on its way undoes no like and no deletion that is answered %s it',
  (_, earlier, later) => {
    // The set names the records that have changed in the store since the request left, and the
    // reducers must keep their own version of these.
    const late = (response: Action, key: string) => ({ ...response, newerInStore: new Set([key]) });
    const state = after(
      start(LIKE),
      success(types.FAN_WALL_DELETE_COMMENT),
      ...earlier,
      late(postsPage(), postKey('p1')),
      late(commentsPage, commentKey('c1')),
      ...later,
    );
    // The late page still says 3 likes. If the like was answered before, its 4 must survive; if it
    // is answered after, the count must go from 3 to 4 once.
    expect(getPost(state, meta)).toMatchObject({ userHasLiked: true, likesQuantity: 4 });
    // The late page still contains c1, which must not return after its deletion.
    expect(ids(getCommentsForPost(state, meta))).toBe('c2');
  },
);

test('a comment that failed is a repeat until its text changes, and is gone once a read shows it', () => {
  const key = postKey('p1');
  const attempt = { key: 'first', userID: 'me', after: new Date('2030-05-15T10:00:00Z') };
  // The text is kept first, and then its sending fails with a 502, which leaves open whether the
  // comment was created.
  const failed = [
    fanWall.actions.keepCommentDraft(key, 'Yes'),
    { ...failure(types.FAN_WALL_CREATE_COMMENT, 502), meta: { ...meta, attempt } },
  ];
  const draftAfter = (...actions: Action[]) => after(...failed, ...actions).fanWallCommentDrafts.get(key);
  const ownAt = (created_at: string) =>
    page(
      types.FAN_WALL_FETCH_POST_COMMENTS,
      parseComments([{ id: 'c3', commentable_id: 'p1', body: 'Yes', created_at, commenter: { id: 'me' } }]),
    );
  // This comment has the same text and user but is an hour older than the attempt, so it proves
  // nothing and the draft stays.
  expect(draftAfter(ownAt('2030-05-15T09:00:00Z'))?.attempt).toBe(attempt);
  expect(draftAfter(fanWall.actions.keepCommentDraft(key, 'Yes!'))?.attempt).toBeUndefined();
  // One minute after the attempt, the same text shows that the comment did arrive.
  expect(draftAfter(ownAt('2030-05-15T10:01:00Z'))).toBeUndefined();
});

test('the terms stay accepted after a logout', () => {
  const state = after(fanWall.actions.acceptFanWallTermsAndConditions(), { type: actionTypes.RESET });
  expect(state.fanWallTermsAndConditionsAccepted).toBe(true);
});

test('malformed posts are dropped or mended by the parser', () => {
  // The first two entries have no id and are dropped. The third is kept without a body or images,
  // and its missing poster becomes a disabled author.
  const posts = [null, {}, { id: 'p1', body: {}, poster: null, images: [null, { id: 1 }] }] as ServerPost[];
  const state = after(page(types.FAN_WALL_FETCH_VENUE_POSTS, parsePosts(posts)));
  const [post, ...others] = getPostsForVenue(state, meta);
  expect(others).toEqual([]);
  expect([post?.hasBody, post?.hasImages, post?.wasEdited, post?.author.isDisabled()]).toEqual([
    false,
    false,
    false,
    true,
  ]);
});

describe('the report drawer', () => {
  const REPORT = types.FAN_WALL_SUBMIT_REPORT_POST;
  const open = (target: typeof meta) =>
    fanWall.actions.openFanWallReportDrawer({ type: 'post', meta: target, onSaveButtonPress: jest.fn() });

  test.each([
    [422, { errors: { a: [{ description: 'One' }], b: [{ description: 'Two' }] } }, 'One\nTwo', null],
    [422, { errors: { reportable_id: [{ code: '4222' }] } }, null, 'reportable::NOT_FOUND'],
    [422, {}, null, 'reportable::UNKNOWN_ERROR'],
    [500, { message: 'Down' }, 'Down', null],
    [400, { message: 'Bad' }, null, 'reportable::UNKNOWN_ERROR'],
  ])('sorts the failure %d %j', (status, json, error, otherError) => {
    // Opening, start and failure share one meta object, without which the reducer would ignore the
    // answers.
    const state = after(open(meta), start(REPORT), failure(REPORT, status, json));
    expect(state.reportDrawerReducer).toMatchObject({ loading: false, info: { meta }, error, otherError });
  });

  test('stays open when an earlier report succeeds late', () => {
    // The second opening has a new meta object, so the success of the first report no longer
    // matches and must not close the drawer.
    const state = after(open(meta), start(REPORT), open({ ...meta, postID: 'p2' }), success(REPORT));
    expect(state.reportDrawerReducer.info).not.toBeNull();
  });
});
