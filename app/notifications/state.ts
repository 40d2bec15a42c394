/*
 * Joins the actions and reducers of the inbox, the push settings and the wall updates into one
 * feature of the store, and names notificationsSettings as its persisted part. That name must
 * match the reducer's key.
 */
import { featureState } from '@/core/store/featureState';
import { settingsSlice } from '@/core/store/followSetting';

import * as notificationsActions from './inbox/notificationsActions';
import { notificationsReducers } from './inbox/notificationsReducers';
import * as notificationsSettingsActions from './push/notificationsSettingsActions';
import { notificationsSettingsReducers } from './push/notificationsSettingsReducers';
import { fetchNumberOfUpdates, wallUpdatesReducers } from './wallUpdates/numberOfFanwallUpdates';

/**
 * Where two spread objects share a name, the later one wins without an error.
 */
export const notifications = featureState({
  actions: { ...notificationsActions, ...notificationsSettingsActions, fetchNumberOfUpdates },
  reducers: { ...notificationsReducers, ...notificationsSettingsReducers, ...wallUpdatesReducers },
  persisted: { notificationsSettings: settingsSlice },
});
