import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import * as photosActions from './photos/photosActions';
import { photosReducers } from './photos/photosReducers';
import * as profileActions from './profile/profileActions';
import { profileReducers } from './profile/profileReducers';
import * as visitsActions from './visits/visitsActions';
import { visitsReducers } from './visits/visitsReducers';

export const profiles = featureState({
  actions: {
    ...profileActions,
    ...photosActions,
    ...visitsActions,
  },
  reducers: {
    ...profileReducers,
    ...photosReducers,
    ...visitsReducers,
  },
  persisted: {
    userLastPhotos: wholeSlice,
    checkIns: wholeSlice,
    userCheckIns: wholeSlice,
  },
  loader: ({ fetchUserProfileRequest }) => (fetchUserProfileRequest.sending ? 'loading' : null),
});
