import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { keptAtLogout } from '@/core/store/keptAtLogout';
import { makeAsyncActionReducer } from '@/core/store/requestState';

/** The age is confirmed once per device, so a logout keeps it. */
const minimumAgeVerified = (state = false, { type }: Action): boolean =>
  state || type === actionTypes.ACCEPT_MINIMUM_AGE_VERIFICATION;

export const appDataReducers = {
  fetchAppDataRequest: makeAsyncActionReducer(actionTypes.FETCH_APP_DATA),
  minimumAgeVerified: keptAtLogout(minimumAgeVerified),
};
