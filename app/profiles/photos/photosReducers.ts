/*
 * Keeps the latest photos of each user, filed under the user's ID.
 */
import { Map } from 'immutable';

import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import type { ImageRecord } from '@/core/media/Image';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';

const { FETCH_USER_LAST_PHOTOS } = UserProfileActionTypes;

type PhotosByUser = Map<string, ImageRecord[]>;

const userLastPhotos = (state: PhotosByUser = Map(), action: Action): PhotosByUser => {
  if (action.type !== FETCH_USER_LAST_PHOTOS || action.phase !== 'success') return state;
  const { userId, data } = action.payload;
  // The new list replaces the old one instead of being merged, so a photo that the server no
  // longer returns disappears. Pending and failed requests leave the stored photos as they are.
  return trustySet(state, userId, data);
};

export const photosReducers = {
  userLastPhotos: clearedAtLogout(userLastPhotos),
};
