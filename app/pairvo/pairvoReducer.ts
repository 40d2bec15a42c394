import { combineReducers } from 'redux';

import { clearedAtLogout } from '@/core/store/clearedAtLogout';

import { chatReducers } from './chat/chatReducers';
import { matchReducers } from './matches/matchReducers';

export const pairvoReducer = clearedAtLogout(combineReducers({ ...matchReducers, ...chatReducers }));

export type PairvoState = { pairvo: ReturnType<typeof pairvoReducer> };
