/*
 * Loads one number from the server and keeps it in the store. The thunk dispatches the request
 * under a single action type, and the reducer takes over the payload when that action succeeds. In
 * the other phases the former number stays, starting from 0.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { settings } from '@/core/settings';
import type { Action, ActionResult, Thunk } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { takeLatest } from '@/core/store/takeLatest';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_NUMBER_OF_FANWALL_UPDATES: Async<number>;
  }
}

const type = UserProfileActionTypes.FETCH_NUMBER_OF_FANWALL_UPDATES;

const fanwallUpdatesURL = `${settings.BASE_URL}content_management/total-updates`;

export const fetchNumberOfUpdates =
  (): Thunk<Promise<ActionResult<number>>> => (dispatch, _getState, api) => {
    // A missing or unreadable total counts as 0, since Number gives NaN for it, while '12' becomes
    // 12. A response without data rejects instead.
    const promise = api.get(fanwallUpdatesURL).then(({ json }) => Number(json.data.total) || 0);
    // The request is already under way when it is handed over here.
    return dispatch(takeLatest({ type, promise }));
  };

/** Counts the likes and comments on the user's own posts that they haven't seen yet. */
export const numberOfFanwallUpdates = clearedAtLogout((state: number = 0, action: Action): number =>
  action.type === type && action.phase === 'success' ? action.payload : state,
);

export const wallUpdatesReducers = { numberOfFanwallUpdates };

export const getNumberOfFanwallUpdates = (state: StateOf<typeof wallUpdatesReducers>) =>
  state.numberOfFanwallUpdates;
