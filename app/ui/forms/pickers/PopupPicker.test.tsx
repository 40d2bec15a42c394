/*
 * Renders the picker, opens its dialog and checks what reaches the parent, then checks the
 * keyboard mapping separately as a plain function. The picker tests go through setUp, which
 * returns the change callback and a user to press with.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { optionForKey } from './optionForKey';
import { PopupPicker } from './PopupPicker';

/**
 * Values start at 1 while list positions start at 0, so value 3 is Dardilly at position 2.
 */
const CITIES = ['Albigny', 'Bron', 'Dardilly', 'Écully'].map((label, index) => ({ label, value: index + 1 }));

// An option takes focus in a timeout, so the tests run on a clock that they control.
beforeEach(() => jest.useFakeTimers());

const setUp = async (
  value?: number | string,
  items: { label: string; value: number | string }[] = CITIES,
) => {
  const onValueChange = jest.fn();
  await render(
    <PopupPicker
      value={value}
      items={items}
      onValueChange={onValueChange}
      placeHolderText="Select a city"
      locale="en"
    />,
  );
  return { onValueChange, user: userEvent.setup() };
};

test.each<[string, number | undefined, string[], number[]]>([
  ['the current value when it is left unchanged', 3, ['Done'], [3]],
  ['the first option when nothing was chosen', undefined, ['Done'], [1]],
  ['another option', 3, ['Bron', 'Done'], [2]],
  ['an option pressed twice', 3, ['Bron', 'Bron'], [2]],
  ['nothing when cancelled', 3, ['Bron', 'Cancel'], []],
])('confirms %s', async (_, value, presses, confirmed) => {
  const { onValueChange, user } = await setUp(value);
  await user.press(screen.getByRole('button'));
  for (const name of presses)
    await user.press(screen.getByRole(name in DIALOG_BUTTONS ? 'button' : 'radio', { name }));
  // Flattening the calls checks their number as well as their arguments: pressing Bron twice must
  // give [2], so the first press reports nothing.
  expect(onValueChange.mock.calls.flat()).toEqual(confirmed);
  expect(screen.queryByText('Done')).toBeNull();
});

/**
 * The lookup happens while a test runs, after the module has been evaluated, so this constant may
 * stand below its use.
 */
const DIALOG_BUTTONS = { Done: true, Cancel: true };

test('shows every option of a short list when the last one is chosen', async () => {
  const { user } = await setUp(4);
  await user.press(screen.getByRole('button'));
  expect(screen.getAllByRole('radio')).toHaveLength(CITIES.length);
});

test('does not match a string value to a numeric option', async () => {
  await setUp('3');
  expect(screen.getByRole('button', { name: 'Select a city' })).toBeEnabled();
});

test('is disabled and says so when there are no options', async () => {
  await setUp(3, []);
  expect(screen.getByRole('button', { name: 'No available options' })).toBeDisabled();
});

test.each([
  ['ArrowDown', 3, 3],
  ['ArrowUp', 1, 0],
  ['End', 0, 3],
  ['d', 0, 2],
  ['e', 0, 3],
  ['A', 2, 0],
  ['x', 2, undefined],
  ['Tab', 2, undefined],
])('the key %s moves from option %i to %p', (key, from, to) => {
  expect(optionForKey(key, CITIES, from)).toBe(to);
});
