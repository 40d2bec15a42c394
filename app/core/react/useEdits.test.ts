/*
 * Drives the form hook the way a form would: changes go in through `edit`, a newer record arrives
 * through `rerender`, and the tests read what the merge makes of both. No merge function is
 * passed, so these results rest on the default one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useEdits } from './useEdits';

const record = { name: 'Chez Ali', phone: '04 00', tags: new Set([1, 2, 3]) };

const open = async () => {
  const { result, rerender } = await renderHook(useEdits<typeof record>, { initialProps: record });
  const edit = (changes: Partial<typeof record>) =>
    act(() => result.current.setValues((values) => ({ ...values, ...changes })));
  return { result, rerender, edit };
};

test('follows the record, apart from what was changed, and of a set apart from its changed entries', async () => {
  const { result, rerender, edit } = await open();
  await edit({ name: 'Chez Alix', phone: '04 01', tags: new Set([2, 3, 4]) });
  // Setting the name back to its first value undoes that change, so the name follows the record
  // again below.
  await edit({ name: 'Chez Ali' });
  await rerender({ name: 'Chez Lina', phone: '04 02', tags: new Set([1, 2, 5]) });
  // Compared with the first record, the form removed 1 and added 4. Applied to the new set of 1, 2
  // and 5, that gives 2, 5 and 4.
  expect(result.current.values).toEqual({ name: 'Chez Lina', phone: '04 01', tags: new Set([2, 5, 4]) });
  expect(result.current.over(record)).toEqual({ ...record, phone: '04 01', tags: new Set([2, 3, 4]) });
});

test('follows the record again once it has the changes, or they are taken back', async () => {
  const { result, rerender, edit } = await open();
  await edit({ phone: '04 01' });
  await rerender({ ...record, phone: '04 01' });
  // The record now holds 04 01 itself, so the phone no longer counts as changed and 04 02 comes
  // through.
  await rerender({ ...record, phone: '04 02' });
  expect(result.current.values.phone).toBe('04 02');

  await edit({ phone: '04 03' });
  await act(() => result.current.reset());
  expect(result.current.values).toBe(result.current.record);
});

test('takes a space at the end of a text for no change, as the server does', async () => {
  const { result, rerender, edit } = await open();
  await edit({ name: 'Chez Ali ' });
  expect(result.current.hasChanges).toBe(false);
  await edit({ phone: '04 01 ' });
  await rerender({ ...record, name: 'Chez Lina', phone: '04 01' });
  expect(result.current.values).toEqual(result.current.record);
});
