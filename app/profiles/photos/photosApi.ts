/*
 * Requests the latest photos and returns them with the user's ID, which the reducer needs to file
 * them.
 */
import type { ApiClient } from '@/core/http/ApiClient';
import type { ImageRecord } from '@/core/media/Image';
import { settings } from '@/core/settings';

export type PhotosPayload = { userId: string; data: ImageRecord[] };

const userLastPhotosURLFor = (userID: string) =>
  `${settings.BASE_URL}account/medias/last_photos/${encodeURIComponent(userID)}`;

export const requestLastPhotos = async (
  api: Pick<ApiClient, 'get'>,
  userId: string,
): Promise<PhotosPayload> => {
  const { json } = await api.get(userLastPhotosURLFor(userId));
  const photos: (ImageRecord | null)[] = json.data;
  // Null entries and photos without a url are dropped, so the grid and the gallery count the same
  // images.
  return { userId, data: photos.flatMap((photo) => (photo?.url ? [photo] : [])) };
};
