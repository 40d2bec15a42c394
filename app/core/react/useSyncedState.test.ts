/*
 * Checks that typed text survives a re-render with the same value, and gives way once a different
 * value comes in.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useSyncedState } from './useSyncedState';

test('resets to the given value only when that value changes', async () => {
  const { result, rerender } = await renderHook(useSyncedState<string>, { initialProps: 'draft' });
  await act(() => result.current[1]('typed'));
  await rerender('draft');
  expect(result.current[0]).toBe('typed');
  await rerender('other draft');
  expect(result.current[0]).toBe('other draft');
});
