import { useEffect, useEffectEvent, useRef } from 'react';

import { useTranslation } from '@/localisation/useTranslation';
import type { PendingImage } from '@/platform/mediaPicker';

import { type ImagePlace, isPending } from './ChosenImage';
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
  /** These are over the limit, and step in for photos that turn out to be unreadable. */
  const spares = useRef<PendingImage[]>([]);

  usePendingImages(places, {
    onReady: handlers.onReady,
    onUnreadable: (photo) => {
      handlers.onUnreadable(photo);
      const spare = spares.current.shift();
      if (spare) handlers.onPick([spare]);
    },
  });

  const omitSpares = useEffectEvent(() => {
    const omitted = spares.current.splice(0);
    if (omitted.length > 0) showOmittedImages(t, omitted.length, 'photos_over_limit_message');
  });
  useEffect(() => {
    if (!places.some(isPending)) omitSpares();
  }, [places]);

  const pickWith = async (open: () => Promise<PendingImage[]>) => {
    // A cancelled or denied pick changes nothing.
    const photos = await open().catch(() => []);
    spares.current.push(...photos.slice(MAX_FILES));
    if (photos.length > 0) handlers.onPick(photos.slice(0, MAX_FILES));
  };

  return {
    takePhoto: () => void pickWith(openCamera),
    choosePhotos: () => void pickWith(() => openPicker({ maxFiles: MAX_FILES })),
  };
};
