import { useState } from 'react';

import type { PendingImage, PickedImage } from '@/platform/mediaPicker';

import { appendSelectedImages } from './appendSelectedImages';
import { type ChosenImage, type ImagePlace, isPending } from './ChosenImage';
import { useImagePickers } from './useImagePickers';
import { withReadyImage } from './withReadyImage';

/** Holds the photos of a post or a message while the user writes it. */
export const useChosenImages = <Entry extends ChosenImage = PickedImage>(initial: readonly Entry[] = []) => {
  type Ready = Entry | PickedImage;
  const [places, setPlaces] = useState<readonly (Ready | PendingImage)[]>(initial);
  const removeImage = ({ id }: ImagePlace) =>
    setPlaces((current) => current.filter((place) => place.id !== id));

  const pickers = useImagePickers(places, {
    onPick: (photos) => setPlaces((current) => appendSelectedImages(current, photos)),
    onReady: (image) => setPlaces((current) => withReadyImage(current, image)),
    onUnreadable: removeImage,
  });

  return {
    /** These are the photos to show. */
    places,
    /** These are the photos to send. They are undefined while one isn't ready, so that nothing goes out without it. */
    images: places.some(isPending) ? undefined : (places as readonly Ready[]),
    setPlaces,
    ...pickers,
    removeImage,
  };
};
