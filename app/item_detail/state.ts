import { featureState } from '@/core/store/featureState';

import * as checkInActions from './checkIn/checkInActions';
import { checkInReducers } from './checkIn/checkInReducers';

export const itemDetail = featureState({ actions: checkInActions, reducers: checkInReducers });
