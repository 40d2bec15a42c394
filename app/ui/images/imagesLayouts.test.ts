/*
 * Checks the size and margins of every tile for one to five images, and that a sixth is refused.
 */
import { layoutForImagesCount } from './imagesLayouts';

/** Each row gives an image's width, height, right margin and bottom margin in a container of 204 by 104. */
test.each([
  [1, [[204, 104, 0, 0]]],
  [
    2,
    [
      [100, 104, 4, 0],
      [100, 104, 0, 0],
    ],
  ],
  [
    3,
    [
      [100, 104, 0, 0],
      [100, 50, 0, 4],
      [100, 50, 0, 0],
    ],
  ],
  [
    4,
    [
      [100, 50, 4, 4],
      [100, 50, 0, 4],
      [100, 50, 4, 0],
      [100, 50, 0, 0],
    ],
  ],
  [
    5,
    [
      [100, 104, 0, 0],
      [48, 50, 4, 4],
      [48, 50, 0, 4],
      [48, 50, 4, 0],
      [48, 50, 0, 0],
    ],
  ],
])('%d images fill the container', (count, tiles) => {
  // With a gap of 4, half of 204 is 100 and half of 104 is 50, while a quarter of the width is 48.
  // The numbers are chosen so that all of them come out whole.
  const layout = layoutForImagesCount(count, 204, 104, 4);
  expect(
    tiles.map((_, index) => [
      layout.widthForImage(index),
      layout.heightForImage(index),
      layout.marginRightForImage(index),
      layout.marginBottomForImage(index),
    ]),
  ).toEqual(tiles);
});

test('throws for more than five images', () => {
  expect(() => layoutForImagesCount(6, 204, 104, 4)).toThrow('There is no layout for that amount of images');
});
