/*
 * Checks when the drawer opens and when it reports that it has closed. Nothing is laid out here,
 * so the tests call onLayout by hand with a height of 300, then run the fake timers to play the
 * slide.
 */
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

test.each([
  ['before it is measured', ['dismiss', 'measure']],
  ['between its measurement and its first slide', ['measure', 'dismiss']],
] as const)('closes when it is dismissed %s', async (_, order) => {
  const drawer = createRef<BottomDrawerHandle>();
  const onClose = jest.fn();
  await render(<BottomDrawer accessibilityLabel="Terms" ref={drawer} onClose={onClose} />);
  const steps = {
    measure: () => screen.getByTestId('drawer').props.onLayout({ nativeEvent: { layout: { height: 300 } } }),
    dismiss: () => drawer.current?.dismiss(),
  };
  // Both steps run before any timer, so the frame that measure requests is still pending when
  // dismiss comes, in either order. That frame then calls hide a second time; the interrupted
  // first slide ends unfinished, which keeps onClose at one call.
  await act(() => order.forEach((step) => steps[step]()));
  await act(() => jest.runAllTimers());
  expect(onClose).toHaveBeenCalledTimes(1);
});
