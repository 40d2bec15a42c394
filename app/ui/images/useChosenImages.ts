import { useState } from 'react';

import type { PickedImage } from '@/platform/mediaPicker';

import type { ChosenImage } from './ChosenImage';
import { imagePickers } from './imagePickers';
import { appendSelectedImages } from './pickImages';

/** Holds the photos of a post or a message while the user writes it. */
export const useChosenImages = <Entry extends ChosenImage = PickedImage>(initial: readonly Entry[] = []) => {
  const [images, setImages] = useState<readonly (Entry | PickedImage)[]>(initial);

  return {
    images,
    setImages,
    ...imagePickers((picked) => setImages((current) => appendSelectedImages(current, picked))),
    removeImage: ({ id }: ChosenImage) => setImages((current) => current.filter((image) => image.id !== id)),
  };
};
