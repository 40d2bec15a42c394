import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as localeActions from './localeActions';
import { currentLocale } from './localeReducers';

export const localisation = featureState({
  actions: localeActions,
  reducers: { currentLocale },
  persisted: { currentLocale: wholeSlice },
});
