import type { Image } from '@/core/media/Image';
import type { PickedImage } from '@/platform/mediaPicker';

import type { ChosenImage } from './ChosenImage';

/** Returns the photos that an editor has to upload, given the stored ones that it started with. */
export const getNewImages = (current: readonly ChosenImage[], initial: readonly Image[]) =>
  current.filter((image): image is PickedImage => !initial.some(({ id }) => id === image.id));

export const getDeletedImageIDs = <ID>(currentIDs: readonly unknown[], initialIDs: readonly ID[]) =>
  initialIDs.filter((id) => !currentIDs.includes(id));
