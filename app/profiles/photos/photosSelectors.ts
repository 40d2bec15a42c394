/*
 * Turns a user's stored photo records into image models.
 */
import { Image, type ImageRecord } from '@/core/media/Image';
import type { StateOf } from '@/core/store/featureState';
import { modelCache } from '@/core/store/modelCache';

import type { photosReducers } from './photosReducers';

export type PhotosState = StateOf<typeof photosReducers>;

/**
 * One shared array for users without photos gives the cache the same key each time. A fresh array
 * per call would yield new models and needless renders.
 */
const noPhotos: ImageRecord[] = [];

const imagesOf = modelCache((records: ImageRecord[]) => records.map(Image.fromJSON));

export const getUserLastPhotosSelector = (state: PhotosState, { userID }: { userID: string }) =>
  imagesOf(state.userLastPhotos.get(userID, noPhotos));
