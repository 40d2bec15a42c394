import { combineReducers } from 'redux';

import { mergeUnique } from '@/core/collections/mergeUnique';
import type { StateOf } from '@/core/store/featureState';

import { features } from './features';

const reducers = mergeUnique(
  'reducer',
  features.map((feature) => feature.reducers),
);

export type RootState = StateOf<typeof reducers>;

declare module '@/core/store/AppState' {
  // Module augmentation works only with an interface.
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface AppState extends RootState {}
}

export const rootReducer = combineReducers(reducers);
