/*
 * Drives the request reducers with handmade actions and feeds each resulting state into the next
 * step, as a store would. Where a case uses `toBe`, the identity of the object matters: an ignored
 * action has to return the very state it was given.
 */
import { initialAsyncRequestState, makeAsyncActionReducer, makeRequestStatesReducer } from './requestState';

const reducer = makeAsyncActionReducer('LOAD');
const start = { type: 'LOAD', phase: 'start', meta: { id: 4 }, requestID: 1 } as const;

test('a request state follows the phases of its own action type only', () => {
  const sending = reducer(undefined, start);
  expect(sending).toEqual({ sending: true, error: null, success: false, meta: { id: 4 }, requestID: 1 });

  const failed = reducer(sending, { ...start, phase: 'failure', payload: 'no', error: true });
  expect(failed).toMatchObject({ sending: false, error: 'no', success: false });

  // A new start clears the old error at once, before the outcome is known.
  const sentAgain = reducer(failed, start);
  expect(sentAgain.error).toBeNull();
  expect(reducer(sentAgain, { ...start, phase: 'success', payload: [] })).toMatchObject({
    sending: false,
    error: null,
    success: true,
  });

  expect(reducer(failed, { type: 'OTHER', phase: 'start' })).toBe(failed);
  // An action of the right type but without a phase changes nothing either.
  expect(reducer(failed, { type: 'LOAD' })).toBe(failed);
  expect(reducer(sentAgain, { type: 'RESET_LOAD' })).toEqual(initialAsyncRequestState);
});

test('only the latest request settles the state, and none does after a reset', () => {
  const first = reducer(undefined, start);
  const second = reducer(first, { ...start, requestID: 2 });
  // Request 1 fails late here. The state already carries ID 2, so the failure is dropped.
  expect(reducer(second, { ...start, phase: 'failure' })).toBe(second);
  expect(reducer(second, { ...start, requestID: 2, phase: 'success' }).success).toBe(true);

  const reset = reducer(first, { type: 'RESET_LOAD' });
  // The reset state has no request ID, so ID 1 no longer matches.
  expect(reducer(reset, { ...start, phase: 'success' })).toBe(reset);
});

test('requests for different records keep states of their own until a logout', () => {
  const reduce = makeRequestStatesReducer('LOAD', (meta) => (meta as { id: number }).id);
  const other = { type: 'LOAD', meta: { id: 5 }, requestID: 2 } as const;
  const sending = reduce(reduce(undefined, start), { ...other, phase: 'start' });
  const settled = reduce(sending, { ...other, phase: 'failure', payload: 'no' });
  expect(settled.toJS()).toMatchObject({ 4: { sending: true, error: null }, 5: { error: 'no' } });

  const afterLogout = reduce(settled, { type: 'RESET' });
  // Record 5 has settled and goes, while record 4 is still sending and stays.
  expect([...afterLogout.keys()]).toEqual([4]);
  // The payload is the request ID 1, not the record ID 4 under which that request is kept.
  expect(reduce(afterLogout, { type: 'ABANDON_REQUEST', payload: 1 }).size).toBe(0);
});

test('a logout forgets a settled request, and lets a running one go on', () => {
  const sending = reducer(undefined, start);
  const settled = reducer(sending, { ...start, phase: 'success' });
  // The per-record reducer recognises a cleared state by this identity, so an equal copy wouldn't
  // do.
  expect(reducer(settled, { type: 'RESET' })).toBe(initialAsyncRequestState);
  expect(reducer(sending, { type: 'RESET' })).toBe(sending);
});
