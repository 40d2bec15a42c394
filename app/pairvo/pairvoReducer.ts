/*
 * Merges the match and chat reducers into one slice that a logout resets, and derives the state's
 * type from its registration under `pairvo`.
 */
import { combineReducers } from 'redux';

import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';

import { chatReducers } from './chat/chatReducers';
import { matchReducers } from './matches/matchReducers';

export const pairvoReducer = clearedAtLogout(combineReducers({ ...matchReducers, ...chatReducers }));

export const pairvoReducers = { pairvo: pairvoReducer };

export type PairvoState = StateOf<typeof pairvoReducers>;
