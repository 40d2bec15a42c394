/*
 * Covers which image each tile of `ImagesGrid` opens, when the "+N" overlay appears, and how
 * thumbnail sources are cached per access token. The layout test renders the real grid and presses
 * its tiles in order, while the source test calls the creator directly.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { Image } from '@/core/media/Image';

import { ImagesGrid } from './ImagesGrid';
import { createThumbnailSourceCreatorFromAccessToken } from './thumbnailSource';

/**
 * The reducer ignores actions, so the locale stays the same throughout.
 */
const store = createStore(() => ({ currentLocale: 'en' }));
/**
 * Eight images are enough for the largest count in the table. Their ids and paths start at 0,
 * which the test of the image source relies on when it expects `0.jpg`.
 */
const images = Array.from({ length: 8 }, (_, id) => Image.fromJSON({ id, path: `${id}.jpg` }));

// With 8 images and a maximum of 5, three stay hidden, so the fifth tile shows "+3" and reports
// index 0 instead of 4. With 6 images and a maximum of 4, two are hidden as well, but the layout
// for four tiles is a single container, which gets no overlay, so the last tile reports its own
// index 3.
test.each([
  // The columns are the image count, the most to show, the index that each tile reports, and the overlay's text.
  [3, 5, [0, 1, 2], undefined],
  [5, 5, [0, 1, 2, 3, 4], undefined],
  [8, 5, [0, 1, 2, 3, 0], '+3'],
  [4, 3, [0, 1, 0], '+1'],
  [6, 4, [0, 1, 2, 3], undefined],
])('lays out %d images with a maximum of %d', async (count, maxImagesToShow, reported, hidden) => {
  const onThumbnailPress = jest.fn();
  await render(
    <ImagesGrid
      images={images.slice(0, count)}
      maxImagesToShow={maxImagesToShow}
      createThumbnailSource={createThumbnailSourceCreatorFromAccessToken('a')}
      onThumbnailPress={onThumbnailPress}
    />,
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  if (!screen.root) throw new Error('There is no grid');
  // The grid draws no tiles until it knows its width, and no real layout happens in Jest, so the
  // event is sent by hand. The width of 390 leaves 350 for the tiles after the side padding of 20
  // on both sides.
  await fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 390, height: 200 } } });
  for (const tile of screen.getAllByRole('button')) await fireEvent.press(tile);
  // Each call has the index as its only argument, so flattening `[[0], [1], [0]]` gives `[0, 1,
  // 0]` in the order of the presses.
  expect(onThumbnailPress.mock.calls.flat()).toEqual(reported);
  // Without an overlay the query returns null and the optional chaining turns that into the
  // `undefined` of the table. The tile builds "+3" as one string, so `children` can be compared
  // directly.
  expect(screen.queryByText(/^\+/)?.props.children).toBe(hidden);
});

test('an image source keeps its identity while the token is unchanged', () => {
  // The fallback only satisfies the type checker, since `images` is never empty here.
  const [image = Image.fromJSON({})] = images;
  const create = createThumbnailSourceCreatorFromAccessToken('a');
  const source = create(image, 100, 50);
  // The pattern accepts any whole-number size at the end of the URL, so the test does not depend
  // on how 100 by 50 is converted.
  expect(source).toMatchObject({
    uri: expect.stringMatching(/0\.jpg\/\d+x\d+$/),
    headers: { Authorization: 'Bearer a' },
  });
  // `toBe` compares references: asking again with the same token, image and size has to return the
  // very same object, not just an equal one.
  expect(createThumbnailSourceCreatorFromAccessToken('a')(image, 100, 50)).toBe(source);
  // The token is part of the request headers, so a different token must not share a creator with
  // the earlier one.
  expect(createThumbnailSourceCreatorFromAccessToken('b')).not.toBe(create);
});
