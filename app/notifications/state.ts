import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as notificationsActions from './inbox/notificationsActions';
import { notificationsReducers } from './inbox/notificationsReducers';

export const notifications = featureState({
  actions: notificationsActions,
  reducers: notificationsReducers,
  persisted: { notificationsSettings: wholeSlice },
});
