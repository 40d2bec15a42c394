/*
 * Opens the list, chooses an entry and counts the buttons to tell whether the list is mounted.
 * Fake timers drive both the frame that delays a press and the slide animation, so each press must
 * run them before anything is checked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { DropDown } from './DropDown';

const data = ['Quarts', 'Demies', 'Finale'].map((label) => ({
  label,
  description: 'juillet',
  onPress: jest.fn(),
}));

const press = async (name: RegExp) => {
  const rows = screen.getAllByRole('button', { name });
  // While the list is open the selected entry matches twice, in the header and then in the list.
  // The last match is the list's row, or the header when the list is closed.
  await fireEvent.press(rows[rows.length - 1] as (typeof rows)[0]);
  // The press is handled in the next frame, and the list's animation starts after that.
  await act(() => jest.runAllTimers());
  await act(() => jest.runAllTimers());
};

beforeEach(() => jest.useFakeTimers());

test('shows the selected entry, and all of them while it is open', async () => {
  await render(<DropDown data={data} selectedIndex={1} />);
  const header = screen.getByRole('button', { name: /Demies/ });
  // The list is only rendered once the header's size is known, so the test supplies a layout
  // event.
  await fireEvent(header, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 200, height: 32 } } });
  expect(screen.getAllByRole('button')).toHaveLength(1);

  await press(/Demies/);
  expect(data[1]?.onPress).not.toHaveBeenCalled();
  // The header and three entries make four buttons.
  expect(screen.getAllByRole('button')).toHaveLength(4);

  // The handler also runs for the entry that is already selected.
  await press(/Demies/);
  expect(data[1]?.onPress).toHaveBeenCalledTimes(1);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('renders no header without a selection', async () => {
  await render(<DropDown data={data} selectedIndex={-1} />);
  expect(screen.queryByRole('button')).toBeNull();
});
