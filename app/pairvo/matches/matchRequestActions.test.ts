/*
 * Runs the match request thunks against a Redux store whose API client gets a fake fetch, so
 * reducers, middleware and selectors take part and only the server is played. Each test scripts
 * the server's answers to bring about a race, a refusal or a lost response, then checks the calls
 * that went out, the stored match, the banner or the list. Where a fake waits for setImmediate, it
 * holds its response back until other pending work has run.
 */
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { withExtraArgument } from 'redux-thunk';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { ApiClient, type SendFunction } from '@/core/http/ApiClient';
import type { AnyAction, Dispatch } from '@/core/store/actions';
import { promiseMiddleware } from '@/core/store/promiseMiddleware';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';
import { infoMessage } from '@/screen/banners/infoMessageReducer';

import { pairvoReducers } from '../pairvoReducer';
import { fetchMatchesListPage } from './matchListActions';
import {
  cancelMatchRequest,
  sendMatchRequestTo,
  unmatchRequest,
  updateMatchRequestStatus,
} from './matchRequestActions';
import { MATCH_SECTION } from './matchSections';
import { currentMatchRequestFor, getMatchesList, getMatchesPaginationInfo } from './matchSelectors';

const storeWith = (fetch: SendFunction) => {
  const me = { id: 'me' } as CurrentUserRecord;
  // The default stands in only for undefined, so the null left by RESET stays null and the next
  // action signs nobody in again.
  const currentUser = (user: CurrentUserRecord | null = me, { type }: AnyAction) =>
    type === actionTypes.RESET ? null : user;
  const { dispatch, getState } = createStore(
    combineReducers({ ...pairvoReducers, currentUser, infoMessage }),
    applyMiddleware(withExtraArgument(new ApiClient(fetch)), promiseMiddleware),
  );
  return { dispatch: dispatch as Dispatch, getState };
};

test('a request whose response was lost is sent anew, since the other may have refused it meanwhile', async () => {
  const keys = new Set<string | null>();
  const { dispatch } = storeWith(async (_, { method, headers }) => {
    // The set keeps equal keys once, and a missing header would be null both times, so a size of 2
    // means that the presses differed.
    if (method === 'POST') keys.add(new Headers(headers).get('Idempotency-Key'));
    return new Response(null, { status: 502 });
  });
  for (let press = 0; press < 2; press++) await dispatch(sendMatchRequestTo('2'));
  expect(keys.size).toBe(2);
});

test('a request that has arrived although its response was lost is no longer said to have failed', async () => {
  const pairvo_request = { id: 5, status: 'pending', requester_user_id: 'me', receiver_user_id: '2' };
  const { dispatch, getState } = storeWith(async (_, { method }) =>
    method === 'GET' ? Response.json({ data: { pairvo_request } }) : new Response(null, { status: 502 }),
  );
  await dispatch(sendMatchRequestTo('2'));
  expect(getState().infoMessage).not.toBeNull();
  // The thunk does not await its check after the outage. The check needs this turn of the event
  // loop to read request 5 and take the failure back.
  await new Promise(setImmediate);
  expect(getState().infoMessage).toBeNull();
});

test('who asks somebody that has just asked them can answer, and reads of no request that was sent', async () => {
  // User '2' is the requester, so the answer to the POST is their earlier request and not a new
  // one from 'me'.
  const theirs = { id: 5, status: 'pending', requester_user_id: '2', receiver_user_id: 'me' };
  const { dispatch, getState } = storeWith(async () => Response.json(theirs));
  await dispatch(sendMatchRequestTo('2'));
  expect(currentMatchRequestFor(getState(), { userID: '2' })?.isReceiver('me')).toBe(true);
  expect(getState().infoMessage).toBeNull();
});

/**
 * Both ways to end a pending request look at its current state before they write, so they share
 * the tests below.
 */
const ENDS = [
  ['cancelled', () => cancelMatchRequest(5, '2')],
  ['rejected', () => updateMatchRequestStatus(5, 'rejected', '2')],
] as const;

test.each(ENDS)('a request is not %s as the next user, when its own signs out meanwhile', async (_, end) => {
  const methods: unknown[] = [];
  const { dispatch } = storeWith(async (_url, { method }) => {
    methods.push(method);
    await new Promise(setImmediate);
    // The sign-out falls between the look and the write. No PUT or DELETE may follow, as it would
    // go out for whoever signs in next.
    dispatch({ type: actionTypes.RESET });
    return Response.json({ data: {} });
  });
  await dispatch(end());
  expect(methods).toEqual(['GET']);
});

test.each(ENDS)('a request that was accepted meanwhile is not %s, but shows as a match', async (_, end) => {
  const match = { id: 5, status: 'matched', requester_user_id: 'me', receiver_user_id: '2' };
  const writes: string[] = [];
  const { dispatch, getState } = storeWith(async (url, { method = '' }) => {
    if (method !== 'GET') writes.push(url);
    return Response.json({ data: { pairvo_request: match } });
  });
  await dispatch(end());
  // The look finds 'matched', so neither the PUT nor the DELETE is sent.
  expect(writes).toEqual([]);
  expect(currentMatchRequestFor(getState(), { userID: '2' })?.status).toBe('matched');
});

test('who wants to end a match with somebody who has just blocked them sees the block', async () => {
  const match = { id: 5, status: 'blocked', requester_user_id: 'me', receiver_user_id: '2' };
  const { dispatch, getState } = storeWith(async (_, { method }) =>
    method === 'GET'
      ? Response.json({ data: { pairvo_request: match } })
      : Response.json({ status: 403 }, { status: 403 }),
  );
  // The DELETE fails with 403, which makes the thunk read the match again. That read brings
  // 'blocked', and the banner names it in place of the general error.
  await dispatch(unmatchRequest(5, '2'));
  expect(currentMatchRequestFor(getState(), { userID: '2' })?.status).toBe('blocked');
  expect(getState().infoMessage?.message).toBe('Cette personne est bloquée');
});

test('a list misses nobody though others were answered between its pages and while one was on its way', async () => {
  const requestOf = (id: number) => ({ id, requester_user_id: `${id}`, receiver_user_id: 'me' });
  // Ids 0 to 49, at 15 a page. Once 1, 3, 5 and 7 are accepted, the server's second page starts at
  // id 19, and 15 to 18 have slipped onto the first, where a plain request for page 2 would miss
  // them.
  const waiting = Array.from({ length: 50 }, (_, index) => requestOf(index));
  const { dispatch, getState } = storeWith(async (url, { method }) => {
    const { pathname, searchParams } = new URL(url);
    if (method === 'PUT') {
      const id = Number(pathname.split('/').at(-1));
      waiting.splice(
        waiting.findIndex((request) => request.id === id),
        1,
      );
      return Response.json({ ...requestOf(id), status: 'matched' });
    }
    const page = Number(searchParams.get('page') ?? 1);
    const meta = { total_records: waiting.length, current_page: page, total_pages: 4, per_page: 15 };
    // The page is cut before the wait, so it can be out of date by the time it arrives.
    const data = waiting.slice((page - 1) * 15, page * 15);
    // An answer that is sent at the same time overtakes this response.
    await new Promise(setImmediate);
    return Response.json({ match_requests: { data, meta } });
  });
  const list = { listKey: MATCH_SECTION.matchRequests };
  const loadNext = () => {
    // Before the first load there is no currentPage, so it counts as 0 and page 1 is asked for.
    const { currentPage = 0 } = getMatchesPaginationInfo(getState(), list);
    return dispatch(fetchMatchesListPage({ type: list.listKey, page: currentPage + 1 }));
  };
  const accept = (id: number) => dispatch(updateMatchRequestStatus(id, 'matched', `${id}`));

  await loadNext();
  for (const id of [1, 3, 5, 7]) await accept(id);
  await loadNext();
  await Promise.all([loadNext(), accept(9)]);
  for (let page = 0; page < 4; page++) await loadNext();
  const listed = getMatchesList(getState(), list)?.map(({ id }) => id);
  expect(listed).toEqual(waiting.map(({ id }) => id));
});
