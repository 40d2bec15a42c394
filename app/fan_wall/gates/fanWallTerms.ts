import { FanWallActionTypes } from '@/core/actionTypes/FanWallActionTypes';
import type { Action } from '@/core/store/actions';

const type = FanWallActionTypes.FAN_WALL_ACCEPT_TERMS_AND_CONDITIONS;

export const acceptFanWallTermsAndConditions = () => ({ type });

/** The terms are accepted once per installation, for every venue and every later user. */
export const fanWallTermsAndConditionsAccepted = (state: boolean = false, action: Action): boolean =>
  state || action.type === type;

export type TermsState = { fanWallTermsAndConditionsAccepted: boolean };
