import type { ImagePlace } from './ChosenImage';

/** Returns `list` followed by those of `added` that it doesn't hold yet. */
export const appendSelectedImages = <Entry extends ImagePlace>(
  list: readonly Entry[],
  added: readonly Entry[],
) => added.reduce((all, image) => (all.some(({ id }) => id === image.id) ? all : [...all, image]), [...list]);
