/*
 * Plays a race between a photo that is still being converted and the removal of another one. The
 * picker is mocked, so the test decides when the conversion ends. A small editor holds the
 * selection in its state and prints the ids and the cover for the final check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { InEnglish } from '@/localisation/localeFixtures';
import type { PickedImage } from '@/platform/mediaPicker';
import { openPicker } from '@/ui/images/mediaPickers';

import type { PhotoSelection } from '../PhotoSelection';
import { ItemPhotosSelection } from './ItemPhotosSelection';

jest.mock('@/ui/images/mediaPickers', () => ({ openPicker: jest.fn() }));
jest.mock('@/ui/images/useKeyboardBottomInset', () => ({
  useKeyboardBottomInset: () => ({ animatedValue: 0 }),
}));

const photo = (id: string) => ({ id, uri: `file:///${id}.jpg`, width: 4, height: 3 }) as PickedImage;

const Editor = () => {
  const [photos, setPhotos] = useState<PhotoSelection>({ images: [photo('old')], cover: photo('old') });
  return (
    <>
      <ItemPhotosSelection photos={photos} onChange={setPhotos} />
      <Text>{`${photos.images.map(({ id }) => id).join()} with the cover ${photos.cover?.id}`}</Text>
    </>
  );
};

test('a slow photo restores neither a photo nor a cover that was removed in the meantime', async () => {
  // The promise's `resolve` is kept here, so that the photo gets ready only after the removal.
  let finish = (_: PickedImage) => {};
  const toJPEG = () => new Promise<PickedImage>((resolve) => (finish = resolve));
  jest.mocked(openPicker).mockResolvedValue([{ id: 'new', toJPEG }]);
  await render(<Editor />, { wrapper: InEnglish });

  await fireEvent.press(screen.getByRole('button', { name: 'Choose photos' }));
  // The old photo is the cover, so its removal makes the pending one the cover.
  const [removeOld] = screen.getAllByRole('button', { name: /^Remove/ });
  if (removeOld) await fireEvent.press(removeOld);
  // If the result were put into the selection from the time of the pick, the old photo and its
  // cover would come back here.
  await act(async () => finish(photo('new')));

  expect(screen.getByText('new with the cover new')).toBeOnTheScreen();
});
