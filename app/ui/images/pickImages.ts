import type { PickedImage } from '@/platform/mediaPicker';

import type { ChosenImage } from './ChosenImage';

/** Returns `list` followed by those of `added` that it doesn't hold yet. */
export const appendSelectedImages = <Entry extends ChosenImage>(
  list: readonly Entry[],
  added: readonly Entry[],
) => added.reduce((all, image) => (all.some(({ id }) => id === image.id) ? all : [...all, image]), [...list]);

/**
 * Appends what the user picks with `open` (`openPicker` or `openCamera`), without the photos that are in the list
 * already. `setList` is not called when the pick is cancelled, denied or fails.
 */
export const pickImages = async <Entry extends ChosenImage>(
  open: () => Promise<PickedImage[]>,
  list: readonly Entry[],
  setList: (list: (Entry | PickedImage)[]) => void,
) => {
  const picked = await open().catch(() => []);
  if (picked.length > 0) setList(appendSelectedImages<Entry | PickedImage>(list, picked));
};
