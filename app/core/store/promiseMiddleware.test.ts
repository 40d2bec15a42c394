/*
 * Runs the promise middleware in a real Redux store with small reducers that record what reaches
 * them, so a response that is held back shows up as a missing entry. Each test calls `setUp` for
 * its own store, starts requests with `begin`, and later calls the returned function to deliver a
 * response and await the dispatch result. Because starting and answering are separate steps, a
 * test can change the user or start other requests in between. Expectations cover both what the
 * reducers saw and what the caller got back.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';

import { currentUser } from '../user/currentUserReducers';
import type { ActionResult, AnyAction, AnyRequest, Race } from './actions';
import { clearedAtLogout } from './clearedAtLogout';
import { promiseMiddleware } from './promiseMiddleware';
import { initialAsyncRequestState, makeAsyncActionReducer } from './requestState';
import { takeLatest } from './takeLatest';

/**
 * Successes and failures are both appended in order of arrival, so an empty list proves that
 * neither phase reached the reducers.
 */
const responses = clearedAtLogout((state: unknown[] = [], { phase, payload }) =>
  phase === 'success' || phase === 'failure' ? [...state, payload] : state,
);

/**
 * A start phase carries no `newerInStore`, so the keys from the last answered LOAD stay until the
 * next one is answered.
 */
const newerKeys = (state: string[] = [], { type, newerInStore }: AnyAction) =>
  type === 'LOAD' && newerInStore ? [...newerInStore] : state;

const setUp = () => {
  const reducer = combineReducers({
    currentUser,
    responses,
    newerKeys,
    request: makeAsyncActionReducer('LOAD'),
  });
  const store = createStore(reducer, applyMiddleware(promiseMiddleware));
  // Redux's own type doesn't know that the middleware answers a request with a promise.
  const dispatch = store.dispatch as {
    (request: AnyRequest): Promise<ActionResult>;
    (action: AnyAction): AnyAction;
  };
  const setUser = (id: string | null) => dispatch({ type: 'SET_CURRENT_USER', payload: id && { id } });

  /** Returns a function that delivers the response, which is a failure when it is an `Error`. */
  const begin = (type = 'LOAD', race?: Race, changes?: string[]) => {
    // The promise executor runs synchronously, so this placeholder is replaced before `begin`
    // returns.
    let respond = (_response: unknown) => {};
    const promise = new Promise((resolve, reject) => {
      respond = (response) => (response instanceof Error ? reject(response) : resolve(response));
    });
    const result = dispatch(race ? takeLatest({ type, promise }, race) : { type, promise, changes });
    return (response: unknown) => {
      respond(response);
      return result;
    };
  };
  return { store, setUser, begin };
};

describe('a request that began under another user', () => {
  test.each([
    ['a logout', 'ann', [null]],
    ['a sign-in', null, ['ann']],
    ['a logout and a new sign-in of the same person', 'ann', [null, 'ann']],
  ])('changes no data after %s, and its request state settles', async (_, first, later) => {
    const { store, setUser, begin } = setUp();
    setUser(first);
    // Both begin under the first user, one for each outcome.
    const [succeed, fail] = [begin(), begin()];

    later.forEach(setUser);

    // Neither promise has settled yet, so it is the user change itself that resets the request
    // state. In the third case the same id is back by now, but the requests were already dropped
    // at the logout in between.
    expect(store.getState().request).toEqual(initialAsyncRequestState);
    expect(await succeed('ratings')).toEqual({ payload: 'ratings', stale: true });
    expect(await fail(new Error())).toMatchObject({ error: true, stale: true });
    expect(store.getState().responses).toEqual([]);
  });

  test('does not settle a request that a subscriber starts for the new user', async () => {
    const { store, setUser, begin } = setUp();
    const respondToGuest = begin();
    // The subscriber runs while the user change is still being dispatched. It unsubscribes first,
    // because the start phase of its own request would notify it again.
    const unsubscribe = store.subscribe(() => {
      unsubscribe();
      begin();
    });

    setUser('ann');
    await respondToGuest('old');

    expect(store.getState().request.sending).toBe(true);
  });

  test.each(['LOGIN_REQUEST', 'APP_LOGIN_REQUEST'])('still counts when it is %s', async (type) => {
    const { store, setUser, begin } = setUp();
    const respond = begin(type);
    setUser('ann');

    expect(await respond('token')).toEqual({ payload: 'token' });
    expect(store.getState().responses).toEqual(['token']);
  });
});

test('a refetched user keeps their requests, and a logout clears what they loaded', async () => {
  const { store, setUser, begin } = setUp();
  setUser('ann');
  const respond = begin();
  // This is a new user object with the same id, and the middleware compares ids only.
  setUser('ann');
  await respond('ratings');
  expect(store.getState().responses).toEqual(['ratings']);

  store.dispatch({ type: 'RESET' });
  expect(store.getState().responses).toEqual([]);
});

test('a response comes with what was being changed while it was on its way', async () => {
  const { store, begin } = setUp();
  const newerThan = async (respond: (response: unknown) => Promise<unknown>) => {
    await respond('list');
    return store.getState().newerKeys;
  };
  const beforeLike = begin();
  // A request with `changes` is noted on those already pending, and stays noted after it succeeds.
  const like = begin('LIKE', undefined, ['post 1']);
  const duringLike = begin();
  const stillDuringLike = begin();
  expect(await newerThan(duringLike)).toEqual(['post 1']);
  await like('liked');
  // The failure takes 'post 3' back from the requests that were pending, so it appears in none of
  // the lists below.
  await begin('EDIT', undefined, ['post 3'])(new Error());
  const afterLike = begin();
  // A plain action with `changes` counts for whatever is pending, including `afterLike`, which
  // began too late for 'post 1'.
  store.dispatch({ type: 'EVENT', changes: ['chat 2'] });

  expect(await newerThan(beforeLike)).toEqual(['post 1', 'chat 2']);
  expect(await newerThan(stillDuringLike)).toEqual(['post 1', 'chat 2']);
  expect(await newerThan(afterLike)).toEqual(['chat 2']);
});

test('writes to one record are sent in the order of the presses, and none after a logout', async () => {
  const { store, setUser } = setUp();
  const sent: string[] = [];
  // Passing a function as `promise` lets the middleware postpone the call, and `sent` logs the
  // moment it is made.
  const write = (name: string, key: string, answer: Promise<unknown> = Promise.resolve()) =>
    store.dispatch({ type: name, changes: [key], promise: () => (sent.push(name), answer) });
  let fail = () => {};
  const slow = new Promise<never>((_, reject) => (fail = () => reject(new Error())));
  setUser('ann');
  write('LIKE', 'post 1', slow);
  const unlike = write('UNLIKE', 'post 1');
  write('LIKE_OTHER', 'post 2');
  expect(sent).toEqual(['LIKE', 'LIKE_OTHER']);
  // A rejection ends the wait just as a success does, so UNLIKE still goes out.
  fail();
  await unlike;
  expect(sent).toEqual(['LIKE', 'LIKE_OTHER', 'UNLIKE']);

  write('LIKE', 'post 1');
  const late = write('UNLIKE', 'post 1');
  setUser(null);
  await late;
  // The fourth entry is the second LIKE, which had nothing to wait for. The last UNLIKE was still
  // waiting at the logout, so its function is never called.
  expect(sent).toHaveLength(4);
});

test.each<[string, Race | undefined, Race | undefined, string[]]>([
  ['a newer request supersedes an earlier one', {}, {}, ['newer']],
  ['a first page supersedes a next page', { key: 1, appends: true }, { key: 1 }, ['newer']],
  ['a next page supersedes nothing', { key: 1 }, { key: 1, appends: true }, ['newer', 'earlier']],
  ['requests with different keys both count', { key: 1 }, { key: 2 }, ['newer', 'earlier']],
  ['unmarked requests both count', undefined, undefined, ['newer', 'earlier']],
])('takeLatest: %s', async (_, earlier, newer, expected) => {
  const { store, begin } = setUp();
  const [respondToEarlier, respondToNewer] = [begin('LOAD', earlier), begin('LOAD', newer)];

  // The newer request is answered first, so where both count, 'newer' precedes 'earlier'.
  await respondToNewer('newer');
  await respondToEarlier('earlier');

  expect(store.getState()).toMatchObject({ responses: expected, request: { sending: false, success: true } });
});
