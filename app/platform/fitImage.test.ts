/*
 * Checks the crop rectangle and output size for shrinking, small, square and extremely thin
 * images.
 */
import { fitImage } from './fitImage';

test.each([
  { image: [4000, 3000], options: { maxSize: 1000 }, crop: [0, 0, 4000, 3000], size: [1000, 750] },
  { image: [300, 400], options: { maxSize: 1000 }, crop: [0, 0, 300, 400], size: [300, 400] },
  {
    image: [3000, 4001],
    options: { maxSize: 700, isSquare: true },
    crop: [0, 500, 3000, 3000],
    size: [700, 700],
  },
  { image: [5000, 2], options: { maxSize: 1000 }, crop: [0, 0, 5000, 2], size: [1000, 1] },
])('$image in $options', ({ image: [width = 0, height = 0], options, crop, size }) => {
  const fitted = fitImage({ width, height }, options);
  expect([fitted.crop.originX, fitted.crop.originY, fitted.crop.width, fitted.crop.height]).toEqual(crop);
  expect([fitted.size.width, fitted.size.height]).toEqual(size);
});
