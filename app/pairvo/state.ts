/*
 * Bundles the feature's action creators and reducers into the single `pairvo` object. The actions
 * are spread into one object, so their names must be unique across the four modules.
 */
import { featureState } from '@/core/store/featureState';

import * as chatActions from './chat/chatActions';
import * as matchListActions from './matches/matchListActions';
import * as matchRequestActions from './matches/matchRequestActions';
import * as pairvoDrawers from './pairvoDrawers';
import { pairvoReducers } from './pairvoReducer';

export const pairvo = featureState({
  actions: { ...matchRequestActions, ...pairvoDrawers, ...matchListActions, ...chatActions },
  reducers: pairvoReducers,
});
