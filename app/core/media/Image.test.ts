/*
 * Checks both kinds of thumbnail URL: one built from the server path and the pixel size, and a
 * local URI returned as it is.
 */
import { PixelRatio } from 'react-native';

import { settings } from '../settings';
import { Image } from './Image';

test('requests a thumbnail in device pixels', () => {
  // Fixes the density at 3, so 100 by 60 points become 300x180.
  jest.spyOn(PixelRatio, 'getPixelSizeForLayoutSize').mockImplementation((points) => Math.round(points * 3));
  const image = Image.fromJSON({ id: 1, path: 'venues/a.jpg', url: 'https://ulvara.com/a.jpg' });
  expect(image.getThumbnailURLForSize(100, 60)).toBe(
    `${settings.BASE_URL}core/media/thumbnails/image/venues/a.jpg/300x180`,
  );
});

test("uses a local image's URI as its thumbnail", () => {
  expect(Image.fromJSON({ uri: 'file:///a.jpg' }).getThumbnailURLForSize(10, 10)).toBe('file:///a.jpg');
});
