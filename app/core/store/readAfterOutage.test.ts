/*
 * Plays an outage against `readAfterOutage` with a mocked network listener, and counts the reads
 * before and after the network returns.
 */
import { onReconnect } from '@/platform/networkStatus';

import { transportFailure } from '../http/transportFailure';
import type { CurrentUserState } from '../user/currentUserSelectors';
import type { ActionResult, Dispatch } from './actions';
import { readAfterOutage } from './readAfterOutage';

jest.mock('@/platform/networkStatus', () => ({ onReconnect: jest.fn(() => jest.fn()) }));

test.each([
  ['is repeated once the network returns', 'camille', 2],
  ['is not repeated for another user', 'marthe', 1],
])('a read that meets the same outage %s', async (_title, laterUser, reads) => {
  let id = 'camille';
  const getState = () => ({ currentUser: { id } }) as CurrentUserState;
  // The repetition dispatches through this same function, so it runs without a store.
  const dispatch = ((thunk: ReturnType<typeof readAfterOutage>) =>
    thunk(dispatch, getState, {} as never)) as Dispatch;
  const lost: ActionResult = { error: true, payload: transportFailure(null) };
  // Only the first read meets the outage. The repetition succeeds, and so waits for no further
  // reconnection.
  const read = jest.fn(async (): Promise<ActionResult> => ({ payload: 'post' })).mockResolvedValueOnce(lost);
  await dispatch(readAfterOutage(lost, read));
  expect(read).toHaveBeenCalledTimes(1);

  id = laterUser;
  // The repetition calls `read` before its first await, so the count can be checked at once.
  jest.mocked(onReconnect).mock.lastCall?.[0]();
  expect(read).toHaveBeenCalledTimes(reads);
});
