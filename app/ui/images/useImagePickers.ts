import { useTranslation } from '@/localisation/useTranslation';
import type { PendingImage } from '@/platform/mediaPicker';

import type { ImagePlace } from './ChosenImage';
import { openCamera, openPicker } from './mediaPickers';
import { showOmittedImages } from './showOmittedImages';
import { type PendingImageHandlers, usePendingImages } from './usePendingImages';

const MAX_FILES = 10;

type Handlers = PendingImageHandlers & { onPick: (photos: readonly PendingImage[]) => void };

/**
 * Returns the press handlers for the camera and the photo library. `places` is the list of photos that `handlers`
 * change. The user may change it too at any time, so they must start from the list as it is by then.
 */
export const useImagePickers = (places: readonly ImagePlace[], handlers: Handlers) => {
  const { t } = useTranslation();
  usePendingImages(places, handlers);

  const pickWith = async (open: () => Promise<PendingImage[]>) => {
    // A cancelled or denied pick changes nothing.
    const photos = await open().catch(() => []);
    if (photos.length > 0) handlers.onPick(photos.slice(0, MAX_FILES));
    if (photos.length > MAX_FILES)
      showOmittedImages(t, photos.length - MAX_FILES, 'photos_over_limit_message');
  };

  return {
    takePhoto: () => void pickWith(openCamera),
    choosePhotos: () => void pickWith(() => openPicker({ maxFiles: MAX_FILES })),
  };
};
