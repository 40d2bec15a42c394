import { useState } from 'react';

import type { PickedImage } from '@/platform/mediaPicker';

import type { ChosenImage } from './ChosenImage';
import { openCamera, openPicker } from './mediaPickers';
import { appendSelectedImages, pickImages } from './pickImages';

/** Holds the photos of a post or a message while the user writes it. */
export const useChosenImages = <Entry extends ChosenImage = PickedImage>(initial: readonly Entry[] = []) => {
  const [images, setImages] = useState<readonly (Entry | PickedImage)[]>(initial);

  // Picked photos take a while to be scaled down, and the user may remove, add or send others in the meantime.
  const pickWith = (open: typeof openPicker) => () =>
    void pickImages<PickedImage>(open, [], (picked) =>
      setImages((current) => appendSelectedImages(current, picked)),
    );

  return {
    images,
    setImages,
    takePhoto: pickWith(openCamera),
    choosePhotos: pickWith(openPicker),
    removeImage: ({ id }: ChosenImage) => setImages((current) => current.filter((image) => image.id !== id)),
  };
};
