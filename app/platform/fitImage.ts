/*
 * Crops to a centred square if asked, then scales the longer side down to `maxSize`, keeping each
 * side at least one pixel.
 */
import type { PickOptions } from './mediaPicker';

type Size = { width: number; height: number };

/** Computes the crop rectangle and the output size for an image. */
export const fitImage = ({ width, height }: Size, { maxSize, isSquare }: PickOptions) => {
  const side = Math.min(width, height);
  const part = isSquare ? { width: side, height: side } : { width, height };
  // The cap of 1 prevents enlarging: 300 × 400 with a `maxSize` of 1000 stays as it is.
  const scale = Math.min(1, maxSize / Math.max(part.width, part.height));
  return {
    crop: {
      originX: Math.floor((width - part.width) / 2),
      originY: Math.floor((height - part.height) / 2),
      ...part,
    },
    size: {
      width: Math.max(1, Math.round(part.width * scale)),
      height: Math.max(1, Math.round(part.height * scale)),
    },
  };
};
