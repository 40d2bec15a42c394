import { useEffect, useEffectEvent, useRef } from 'react';

import { useTranslation } from '@/localisation/useTranslation';
import type { PendingImage, PickedImage } from '@/platform/mediaPicker';

import { type ImagePlace, isPending } from './ChosenImage';
import { showOmittedImages } from './showOmittedImages';

export type PendingImageHandlers = {
  /** The image takes the place of the pending one with its id. */
  onReady: (image: PickedImage) => void;
  /** The photo can't be read, so its place has to go. The user is told by this hook. */
  onUnreadable: (photo: PendingImage) => void;
};

/**
 * Makes the JPEGs of the photos that wait in `places`, for as long as the component is mounted. It does so one at a
 * time, because ten full-size photos at once can exhaust a small phone's memory.
 */
export const usePendingImages = (places: readonly ImagePlace[], handlers: PendingImageHandlers) => {
  const { t } = useTranslation();
  const lastConversion = useRef<Promise<void>>(Promise.resolve());
  const unreadableCount = useRef(0);
  const next = places.find(isPending);

  const finish = useEffectEvent((photo: PendingImage, image: PickedImage | undefined) => {
    if (image) return handlers.onReady(image);
    unreadableCount.current += 1;
    handlers.onUnreadable(photo);
  });

  const reportUnreadable = useEffectEvent(() => {
    if (unreadableCount.current > 0)
      showOmittedImages(t, unreadableCount.current, 'photos_unreadable_message');
    unreadableCount.current = 0;
  });

  useEffect(() => {
    if (!next) return reportUnreadable();
    let isWanted = true;
    const convert = async () => {
      if (!isWanted) return;
      const image = await next.toJPEG().catch(() => undefined);
      if (isWanted) finish(next, image);
    };
    lastConversion.current = lastConversion.current.then(convert);
    return () => {
      isWanted = false;
    };
  }, [next]);
};
