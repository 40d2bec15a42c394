/*
 * Joins the actions and reducers of the language feature, and names `currentLocale` as the state
 * to persist.
 */
import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as localeActions from './localeActions';
import { localeReducers } from './localeReducers';

export const localisation = featureState({
  actions: localeActions,
  reducers: localeReducers,
  persisted: { currentLocale: wholeSlice },
});
