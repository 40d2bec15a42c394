/*
 * Merges the actions and reducers of the overview and the search into one feature. On an equal
 * name, the search's entry would replace the overview's.
 */
import { featureState } from '@/core/store/featureState';

import * as overviewActions from './overview/overviewActions';
import { overviewReducers } from './overview/overviewReducers';
import * as searchActions from './search/searchActions';
import { searchReducers } from './search/searchReducers';

export const home = featureState({
  actions: { ...overviewActions, ...searchActions },
  reducers: { ...overviewReducers, ...searchReducers },
});
