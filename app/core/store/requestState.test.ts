import { initialAsyncRequestState, makeAsyncActionReducer } from './requestState';

const reducer = makeAsyncActionReducer('LOAD');
const start = { type: 'LOAD', phase: 'start', meta: { id: 4 } } as const;

test('a request state follows the phases of its own action type only', () => {
  const sending = reducer(undefined, start);
  expect(sending).toEqual({ sending: true, error: null, success: false, meta: { id: 4 } });

  const failed = reducer(sending, { type: 'LOAD', phase: 'failure', payload: 'no', error: true });
  expect(failed).toEqual({ sending: false, error: 'no', success: false, meta: null });

  const sentAgain = reducer(failed, start);
  expect(sentAgain.error).toBeNull();
  expect(reducer(sentAgain, { ...start, phase: 'success', payload: [] })).toEqual({
    sending: false,
    error: null,
    success: true,
    meta: { id: 4 },
  });

  expect(reducer(failed, { type: 'OTHER', phase: 'start' })).toBe(failed);
  expect(reducer(failed, { type: 'LOAD' })).toBe(failed);
  expect(reducer(sentAgain, { type: 'RESET_LOAD' })).toEqual(initialAsyncRequestState);
});

test('a logout forgets a settled request, and lets a running one go on', () => {
  const sending = reducer(undefined, start);
  const settled = reducer(sending, { ...start, phase: 'success' });
  expect(reducer(settled, { type: 'RESET' })).toBe(initialAsyncRequestState);
  expect(reducer(sending, { type: 'RESET' })).toBe(sending);
});
