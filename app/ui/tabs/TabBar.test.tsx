/*
 * Checks which presses and keys reach `onTabPress`. The bar is controlled and no test feeds the
 * index back, so the recorded calls are the only sign of a switch.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { TabBar } from './TabBar';

/**
 * It drops the action it is given, so a press that still gets through must have skipped the
 * wrapper.
 */
const refuse = () => () => undefined;

// The last column lists the arguments of each expected call: `[[1]]` is one call with index 1,
// that of Reviews. The disabled row also turns the check off, so that only `disabled` can stop the
// press.
test.each([
  ['switches tabs', { callActionCheckingInternet: (action: () => void) => action }, [[1]]],
  ['is refused offline', { callActionCheckingInternet: refuse }, []],
  [
    'switches tabs offline when the connection check is off',
    { callActionCheckingInternet: refuse, checkInternet: false },
    [[1]],
  ],
  [
    'is ignored while the bar is disabled',
    { callActionCheckingInternet: refuse, checkInternet: false, disabled: true },
    [],
  ],
])('a press %s', async (_, props, calls) => {
  const onTabPress = jest.fn();
  await render(<TabBar tabs={['About', 'Reviews']} activeTab={0} onTabPress={onTabPress} {...props} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('About');
  await userEvent.press(screen.getByRole('tab', { name: 'Reviews' }));
  expect(onTabPress.mock.calls).toEqual(calls);
});

test('arrow keys only move the focus, and the space bar selects the tab', async () => {
  const onTabPress = jest.fn();
  await render(
    <TabBar
      tabs={['About', 'Reviews']}
      onTabPress={onTabPress}
      callActionCheckingInternet={(action) => action}
    />,
  );
  const press = (name: string, key: string) =>
    fireEvent(screen.getByRole('tab', { name }), 'keyDown', { key, preventDefault: jest.fn() });
  await press('About', 'ArrowRight');
  expect(onTabPress).not.toHaveBeenCalled();
  await press('Reviews', ' ');
  expect(onTabPress.mock.calls).toEqual([[1]]);
});
