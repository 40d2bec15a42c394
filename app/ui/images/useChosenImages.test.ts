/*
 * Runs `useChosenImages` together with its real picker hooks, and replaces only the media picker
 * and the alert. Each test starts from a list that holds photo `a`, picks more and then compares
 * the places shown with the images ready to send.
 */
import { act, renderHook } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';
import { alert } from '@/platform/alert';
import type { PickedImage } from '@/platform/mediaPicker';

import { openPicker } from './mediaPickers';
import { useChosenImages } from './useChosenImages';

jest.mock('./mediaPickers', () => ({ openPicker: jest.fn() }));
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const photo = (id: string) => ({ id }) as PickedImage;

const pick = async (pickPhotos: typeof openPicker) => {
  jest.mocked(alert).mockClear();
  jest.mocked(openPicker).mockImplementation(pickPhotos);
  const { result } = await renderHook(() => useChosenImages([photo('a')]), { wrapper: InEnglish });
  await act(async () => result.current.choosePhotos());
  return {
    remove: (id: string) => act(async () => result.current.removeImage(photo(id))),
    // This is a function because `result.current` changes with each render, and a value read
    // earlier would be out of date.
    state: () => ({ ids: result.current.places.map(({ id }) => id).join(''), images: result.current.images }),
  };
};

test('picked photos take their places at once, and none can be sent before each is ready or gone', async () => {
  // Each conversion waits until the test calls its entry here, so the test decides when and in
  // which order photos become ready.
  const finish: Record<string, (image: PickedImage | Promise<never>) => void> = {};
  const pending = (id: string) => ({
    id,
    toJPEG: () => new Promise<PickedImage>((resolve) => (finish[id] = resolve)),
  });
  const { remove, state } = await pick(async () => ['b', 'a', 'c', 'd'].map(pending));
  expect(state()).toEqual({ ids: 'abcd', images: undefined });

  // Photo `b` is removed while its conversion is still running, and its late result must not bring
  // it back.
  await remove('a');
  await remove('b');
  await act(async () => finish.b?.(photo('b')));
  await act(async () => finish.c?.(photo('c')));
  expect(state()).toEqual({ ids: 'cd', images: undefined });

  // Resolving with a rejected promise makes the conversion itself fail.
  await act(async () => finish.d?.(Promise.reject(new Error('Unreadable'))));
  expect(state()).toEqual({ ids: 'c', images: [photo('c')] });
  expect(jest.mocked(alert).mock.calls).toEqual([
    ["1 photo wasn't added", expect.stringContaining('unreadable')],
  ]);
});

// Twelve or more picks exceed the limit: here `b` to `k` take places, while `l`, `m` and `n` wait
// as spares. `l` steps in for the unreadable `c`, which leaves two to report. The limit applies to
// the pick alone, so `a` makes eleven.
test('of more than ten photos the first ten that can be read are kept, and the user is told', async () => {
  const toJPEG = async (id: string) => (id === 'c' ? Promise.reject(new Error('Unreadable')) : photo(id));
  const { state } = await pick(async () =>
    [...'bcdefghijklmn'].map((id) => ({ id, toJPEG: () => toJPEG(id) })),
  );
  expect(state()).toEqual({ ids: 'abdefghijkl', images: [...'abdefghijkl'].map(photo) });
  // Sorting keeps the test independent of which alert comes first.
  expect(jest.mocked(alert).mock.calls.toSorted()).toEqual([
    ["1 photo wasn't added", expect.stringContaining('unreadable')],
    ["2 photos weren't added", expect.stringContaining('10')],
  ]);
});

test('a denied pick changes nothing', async () => {
  const { state } = await pick(() => Promise.reject(new Error('No permission')));
  expect(state()).toEqual({ ids: 'a', images: [photo('a')] });
});
