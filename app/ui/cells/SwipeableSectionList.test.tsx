/*
 * Drives the rows' horizontal scroll views with synthetic events to check the open row, the scroll
 * lock and the action handler. Each step builds on the one before it, and the test itself replays
 * the scroll back that closing a row would cause.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { SwipeableSectionList } from './SwipeableSectionList';

/**
 * The list scrolls vertically, so the nearest horizontal ancestor of a title is its row's own
 * scroll view.
 */
const scrollViewOf = (title: string) => {
  let view = screen.getByText(title).parent;
  while (view && !view.props.horizontal) view = view.parent;
  if (!view) throw new Error(`"${title}" can't be swiped`);
  return view;
};

const swipeTo = (title: string, x: number) =>
  fireEvent.scroll(scrollViewOf(title), { nativeEvent: { contentOffset: { x, y: 0 } } });

test('keeps at most one row open, and locks scrolling during a swipe', async () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  const handler = jest.fn();
  const data = [
    { id: 1, title: 'A', item: 'model of A' },
    { id: 2, title: 'B' },
  ];
  await render(
    <SwipeableSectionList
      sections={[{ title: 'Bars', data }]}
      swipeActions={[{ icon: 'trash', accessibilityLabel: 'Remove', handler }]}
    />,
  );

  await swipeTo('A', 10);
  expect(screen.root?.props.scrollEnabled).toBe(false);
  await swipeTo('A', 88);
  await fireEvent(scrollViewOf('A'), 'momentumScrollEnd');
  expect(screen.root?.props.scrollEnabled).toBe(true);
  // A was the first row to open, so there was none to close.
  expect(scrollTo).not.toHaveBeenCalled();

  await swipeTo('B', 10);
  expect(scrollTo).toHaveBeenCalledTimes(1);
  expect(scrollTo).toHaveBeenCalledWith({ x: 0, animated: true });
  // Scrolling back must not count as a new swipe, which would close B in turn.
  await swipeTo('A', 40);
  // A's offset goes from 88 through 40 to 0, so it never rises from zero and no swipe start is
  // reported.
  await swipeTo('A', 0);
  expect(scrollTo).toHaveBeenCalledTimes(1);
  await fireEvent(scrollViewOf('A'), 'momentumScrollEnd');
  // B is the open row now, so A's release leaves the lock in place.
  expect(screen.root?.props.scrollEnabled).toBe(false);

  await userEvent.press(screen.getAllByRole('button', { name: 'Remove' })[0] ?? scrollViewOf('A'));
  expect(handler).toHaveBeenCalledWith(1, 'model of A');
});
