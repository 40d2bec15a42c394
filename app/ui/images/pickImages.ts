import type { PickedImage } from '@/platform/mediaPicker';

import type { ChosenImage } from './ChosenImage';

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
  if (picked.length === 0) return;

  const next: (Entry | PickedImage)[] = [...list];
  for (const image of picked) {
    if (!next.some(({ id }) => id === image.id)) next.push(image);
  }
  setList(next);
};
