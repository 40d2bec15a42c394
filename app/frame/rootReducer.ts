import { combineReducers } from 'redux';

import { mergeUnique } from '@/core/collections/mergeUnique';

import { features } from './features';

export const rootReducer = combineReducers(
  mergeUnique(
    'reducer',
    features.map(({ reducers }) => reducers),
  ),
);

export type RootState = ReturnType<typeof rootReducer>;
