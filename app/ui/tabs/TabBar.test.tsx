import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';

import { TabBar } from './TabBar';

const refuse = () => () => undefined;

test.each([
  ['switches', { callActionCheckingInternet: (action: () => void) => action }, [[1]]],
  ['stays without a connection', { callActionCheckingInternet: refuse }, []],
  ['switches without one where it may', { callActionCheckingInternet: refuse, checkInternet: false }, [[1]]],
  ['stays while disabled', { callActionCheckingInternet: refuse, checkInternet: false, disabled: true }, []],
])('%s', async (_, props, calls) => {
  const onTabPress = jest.fn();
  await render(<TabBar tabs={['About', 'Reviews']} activeTab={0} onTabPress={onTabPress} {...props} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('About');
  await userEvent.press(screen.getByRole('tab', { name: 'Reviews' }));
  expect(onTabPress.mock.calls).toEqual(calls);
});

test('arrow keys only move along the bar, the space bar switches', async () => {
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
