import type { PickedImage } from '@/platform/mediaPicker';

import { openCamera, openPicker } from './mediaPickers';
import { pickImages } from './pickImages';

/**
 * Creates the press handlers for the camera and the photo library. Picked photos take a while to be scaled down, and
 * the user may change the list in the meantime, so `onPick` must append them to the list as it is by then.
 */
export const imagePickers = (onPick: (picked: PickedImage[]) => void) => ({
  takePhoto: () => void pickImages<PickedImage>(openCamera, [], onPick),
  choosePhotos: () => void pickImages<PickedImage>(openPicker, [], onPick),
});
