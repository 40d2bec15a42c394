import { featureState } from '@/core/store/featureState';

import * as drawerActions from './drawers/drawerActions';
import { drawerReducers } from './drawers/drawerReducers';

export const pronostics = featureState({ actions: drawerActions, reducers: drawerReducers });
