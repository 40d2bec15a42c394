import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as notificationsActions from './inbox/notificationsActions';
import { notificationsReducers } from './inbox/notificationsReducers';
import { fetchNumberOfUpdates, numberOfFanwallUpdates } from './wallUpdates/numberOfFanwallUpdates';

export const notifications = featureState({
  actions: { ...notificationsActions, fetchNumberOfUpdates },
  reducers: { ...notificationsReducers, numberOfFanwallUpdates },
  persisted: { notificationsSettings: wholeSlice },
});
