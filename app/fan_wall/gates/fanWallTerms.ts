/*
 * Holds a single flag in the store for the accepted terms. The action carries just its type, and
 * the reducer turns the flag to true with no way back to false.
 */
import type { Plain } from '@/core/actionTypes/ActionShapes';
import { FanWallActionTypes } from '@/core/actionTypes/FanWallActionTypes';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { keptAtLogout } from '@/core/store/keptAtLogout';

/**
 * Declaration merging adds the action to the shared interface; it affects types alone.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FAN_WALL_ACCEPT_TERMS_AND_CONDITIONS: Plain;
  }
}

const type = FanWallActionTypes.FAN_WALL_ACCEPT_TERMS_AND_CONDITIONS;

export const acceptFanWallTermsAndConditions = () => ({ type });

/** The terms are accepted once per installation, for every venue and every later user. */
export const fanWallTermsAndConditionsAccepted = keptAtLogout(
  (state: boolean = false, action: Action): boolean => state || action.type === type,
);

/**
 * The property name is the state key that selectors read.
 */
export const fanWallTermsReducers = { fanWallTermsAndConditionsAccepted };

export type TermsState = StateOf<typeof fanWallTermsReducers>;
