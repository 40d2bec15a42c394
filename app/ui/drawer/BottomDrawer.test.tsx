import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { BottomDrawer, type BottomDrawerHandle } from './BottomDrawer';

beforeEach(() => jest.useFakeTimers());

test('opens once it is measured, and calls onClose after sliding down', async () => {
  const drawer = createRef<BottomDrawerHandle>();
  const onClose = jest.fn();
  await render(
    <BottomDrawer accessibilityLabel="Terms" ref={drawer} onClose={onClose}>
      <Text>Conditions</Text>
    </BottomDrawer>,
  );
  const panel = screen.getByTestId('drawer');
  expect(panel).toHaveStyle({ opacity: 0 });
  await act(() => panel.props.onLayout({ nativeEvent: { layout: { height: 300 } } }));
  await act(() => jest.runAllTimers());
  expect(panel).toHaveStyle({ opacity: 1 });
  expect(onClose).not.toHaveBeenCalled();

  await act(() => drawer.current?.hide());
  await act(() => jest.runAllTimers());
  expect(onClose).toHaveBeenCalledTimes(1);
});
