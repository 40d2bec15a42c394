import { onReconnect } from '@/platform/networkStatus';

import { isOutage } from '../http/ApiResponse';
import { type CurrentUserState, getCurrentUserID } from '../user/currentUserSelectors';
import type { ActionResult, Thunk } from './actions';

const metOutage = ({ error, stale, payload }: ActionResult) => Boolean(error) && !stale && isOutage(payload);

/**
 * Reads again what a write has changed, when nobody knows whether the server has handled it. A read that meets the same
 * outage is repeated once the network returns, unless the user has changed meanwhile.
 */
export const readAfterOutage =
  (write: ActionResult, read: () => Promise<ActionResult>): Thunk<Promise<void>, CurrentUserState> =>
  async (dispatch, getState) => {
    if (!metOutage(write)) return;
    const reading = await read();
    if (!metOutage(reading)) return;
    const userID = getCurrentUserID(getState());
    const stopWaiting = onReconnect(() => {
      stopWaiting();
      if (getCurrentUserID(getState()) === userID) void dispatch(readAfterOutage(reading, read));
    });
  };
