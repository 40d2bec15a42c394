/*
 * Joins the app data actions and reducers and the action that loads cached data into one feature,
 * and marks `minimumAgeVerified` for persistence as a whole slice.
 */
import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as appDataActions from './appData/appDataActions';
import { appDataReducers } from './appData/appDataReducers';
import { loadCachedDataToState } from './start/loadCachedDataToState';

export const frame = featureState({
  actions: { ...appDataActions, loadCachedDataToState },
  reducers: appDataReducers,
  persisted: { minimumAgeVerified: wholeSlice },
});
