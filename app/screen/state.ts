/*
 * Joins the action creators and reducers of the info banner and the menu drawer into one feature.
 * On equal names the drawer's entry wins.
 */
import { featureState } from '@/core/store/featureState';

import * as infoMessageActions from './banners/infoMessageActions';
import { infoMessage } from './banners/infoMessageReducer';
import * as drawerActions from './drawer/drawerActions';
import { menuDrawerReducers } from './drawer/menuDrawerReducer';

export const screen = featureState({
  actions: { ...infoMessageActions, ...drawerActions },
  reducers: { infoMessage, ...menuDrawerReducers },
});
