/*
 * Checks that `pickImages` merges a pick into the list without duplicates, and doesn't call the
 * setter when there is nothing to add.
 */
import type { PickedImage } from '@/platform/mediaPicker';

import { pickImages } from './pickImages';

const photo = (id: string) => ({ id }) as PickedImage;

test('appends each picked photo once', async () => {
  const setList = jest.fn();
  // The pick repeats both `a` from the list and its own `b`.
  await pickImages(async () => ['b', 'a', 'c', 'b'].map(photo), [photo('a')], setList);
  expect(setList).toHaveBeenCalledWith(['a', 'b', 'c'].map(photo));
});

test.each([
  ['cancelled', async () => []],
  ['denied', () => Promise.reject(new Error('No permission'))],
])('leaves the list alone when the pick is %s', async (_, open) => {
  const setList = jest.fn();
  await pickImages(open, [photo('a')], setList);
  expect(setList).not.toHaveBeenCalled();
});
