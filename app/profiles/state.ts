import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as betsActions from './bets/betsActions';
import { betsReducers } from './bets/betsReducers';
import * as photosActions from './photos/photosActions';
import { photosReducers } from './photos/photosReducers';
import * as postsActions from './posts/postsActions';
import { postsReducers } from './posts/postsReducers';
import * as profileActions from './profile/profileActions';
import { profileReducers } from './profile/profileReducers';
import * as visitsActions from './visits/visitsActions';
import { visitsReducers } from './visits/visitsReducers';

export const profiles = featureState({
  actions: {
    ...profileActions,
    ...betsActions,
    ...photosActions,
    ...visitsActions,
    ...postsActions,
  },
  reducers: {
    ...profileReducers,
    ...betsReducers,
    ...photosReducers,
    ...visitsReducers,
    ...postsReducers,
  },
  persisted: {
    userBets: wholeSlice,
    userBetsPaginationData: wholeSlice,
    userLastPhotos: wholeSlice,
    checkIns: wholeSlice,
    userCheckIns: wholeSlice,
    userFanWallPostUpdates: wholeSlice,
    userFanWallPosts: wholeSlice,
  },
  loader: ({ fetchUserProfileRequest }) => (fetchUserProfileRequest.sending ? 'loading' : null),
});
