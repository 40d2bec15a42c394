/*
 * Fetches a user's latest photos as a single action, without paging.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { takeLatest } from '@/core/store/takeLatest';

import { type PhotosPayload, requestLastPhotos } from './photosApi';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_USER_LAST_PHOTOS: Async<PhotosPayload>;
  }
}

/**
 * The key is the user's ID, so a newer request replaces an older one for the same user and leaves
 * requests for other profiles alone.
 */
export const fetchUserLastPhotos =
  (userId: string): Thunk<Promise<ActionResult<PhotosPayload>>> =>
  (dispatch, _getState, api) =>
    dispatch(
      takeLatest(
        { type: UserProfileActionTypes.FETCH_USER_LAST_PHOTOS, promise: requestLastPhotos(api, userId) },
        { key: userId },
      ),
    );
