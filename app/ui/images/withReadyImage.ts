import type { PickedImage } from '@/platform/mediaPicker';

import type { ImagePlace } from './ChosenImage';

/** Puts an image in the place of its pending photo, unless the user has removed that in the meantime. */
export const withReadyImage = <Entry extends ImagePlace>(places: readonly Entry[], image: PickedImage) =>
  places.map((place) => (place.id === image.id ? image : place));
