import { featureState } from '@/core/store/featureState';

import * as checkInActions from './checkIn/checkInActions';
import { checkInReducers } from './checkIn/checkInReducers';
import * as followersActions from './followers/followersActions';
import { followersReducers } from './followers/followersReducers';

export const itemDetail = featureState({
  actions: { ...checkInActions, ...followersActions },
  reducers: { ...checkInReducers, ...followersReducers },
});
