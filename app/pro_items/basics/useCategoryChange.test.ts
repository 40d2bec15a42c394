/*
 * Runs the category hook on fake timers: a selection is changed, the clock moves past the warning
 * delay, and the warning is confirmed or cancelled. The cases check when a held save runs and
 * which selection cancelling returns to.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useCategoryChange } from './useCategoryChange';

const SAVED = [1];

const renderCategories = async () => {
  const { result } = await renderHook(() => useCategoryChange(SAVED));
  const select = (...ids: number[]) => act(() => result.current.change(ids));
  return { result, select };
};

/**
 * Has to cover the hook's WARNING_DELAY of 900, as a shorter step would leave the timer pending.
 */
const waitForWarning = () => act(() => jest.advanceTimersByTime(900));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { answer: 'confirm', saves: 1, ids: [1, 2] },
  { answer: 'cancel', saves: 0, ids: [1] },
] as const)('a save that comes before the warning waits for it: $answer', async ({ answer, saves, ids }) => {
  const { result, select } = await renderCategories();
  const save = jest.fn();
  await select(1, 2);
  await act(() => result.current.whenConfirmed(save));
  await waitForWarning();
  expect(result.current.isWarning).toBe(true);
  expect(save).not.toHaveBeenCalled();

  // Waiting once more shows that the answer doesn't bring up a second warning.
  await act(() => result.current[answer]());
  await waitForWarning();
  expect(save).toHaveBeenCalledTimes(saves);
  expect(result.current).toMatchObject({ ids, isWarning: false });
});

test('cancelling undoes every tick since the last confirmed or saved selection', async () => {
  const { result, select } = await renderCategories();
  await select(1, 2);
  await waitForWarning();
  await act(() => result.current.confirm());

  // The timer restarts with each change, so both share one warning, and cancelling skips back over
  // [1, 2, 3] to the confirmed [1, 2].
  await select(1, 2, 3);
  await select(1, 2, 3, 4);
  await waitForWarning();
  await act(() => result.current.cancel());
  expect(result.current.ids).toEqual([1, 2]);

  // Returning to the saved [1] needs no warning and makes it the accepted selection again, so
  // cancelling [1, 3] gives [1] and not [1, 2].
  await select(1);
  await waitForWarning();
  expect(result.current).toMatchObject({ hasChanged: false, isWarning: false });
  await select(1, 3);
  await waitForWarning();
  await act(() => result.current.cancel());
  expect(result.current.ids).toEqual([1]);
});
