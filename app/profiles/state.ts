/*
 * Combines the actions and reducers of the profile features into one piece of app state, and names
 * the parts that are persisted along with their shapes.
 */
import { Map } from 'immutable';

import { featureState } from '@/core/store/featureState';
import { PaginationData } from '@/core/store/pagination';
import { mapLike } from '@/core/store/persistence/mapLike';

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

/**
 * The spreads share one namespace, so a name used by two features would let the later one replace
 * the earlier. The keys under `persisted` have to match reducer names. The opened profiles aren't
 * among them, so they are fetched afresh.
 */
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
    userBets: mapLike({
      id: 0,
      venue: { id: 0, cover_image: { url: undefined }, translations: {} },
      tournament: { id: 0, translations: {} },
    }),
    userBetsPaginationData: mapLike(PaginationData()),
    userLastPhotos: mapLike([{}]),
    checkIns: mapLike({ id: 0, venue_id: 0 }),
    userCheckIns: mapLike(PaginationData()),
    userFanWallPostUpdates: mapLike(Map()),
    userFanWallPosts: mapLike(PaginationData()),
  },
  // The loader follows the profile request alone, so loading a list inside a page doesn't bring it
  // up.
  loader: ({ fetchUserProfileRequest }) => (fetchUserProfileRequest.sending ? 'loading' : null),
});
