import { act, renderHook } from '@testing-library/react-native';

import type { PickedImage } from '@/platform/mediaPicker';

import { openPicker } from './mediaPickers';
import { useChosenImages } from './useChosenImages';

jest.mock('./mediaPickers', () => ({ openPicker: jest.fn() }));

const photo = (id: string) => ({ id }) as PickedImage;

test('a slow pick does not bring back a photo that was removed in the meantime', async () => {
  let finishPick = (_: PickedImage[]) => {};
  jest.mocked(openPicker).mockReturnValue(new Promise((resolve) => (finishPick = resolve)));
  const { result } = await renderHook(() => useChosenImages(['a', 'b'].map(photo)));

  result.current.choosePhotos();
  await act(async () => result.current.removeImage(photo('a')));
  await act(async () => finishPick(['b', 'c'].map(photo)));

  expect(result.current.images).toEqual(['b', 'c'].map(photo));
});
