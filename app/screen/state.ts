import { featureState } from '@/core/store/featureState';

import * as drawerActions from './drawerActions';
import * as infoMessageActions from './infoMessageActions';
import { infoMessage } from './infoMessageReducer';
import { menuDrawerReducers } from './menuDrawerReducer';

export const screen = featureState({
  actions: { ...infoMessageActions, ...drawerActions },
  reducers: { infoMessage, ...menuDrawerReducers },
});
