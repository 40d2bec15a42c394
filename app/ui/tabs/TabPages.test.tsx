/*
 * Runs `TabPages`, alone and inside `StickyTabsView`, with a real `TabBar` and pages that log
 * their focus changes. The tests tell mounted pages from shown ones by querying with and without
 * hidden elements, because an inactive page can stay mounted. They change the active page by a
 * press, a simulated swipe, the ref handle or a new set of pages.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { StickyTabsView } from './StickyTabsView';
import { TabBar } from './TabBar';
import { TabPages, type TabPagesHandle, type TabPagesProps } from './TabPages';
import { useTabFocusHandlers } from './useTabFocusHandlers';

const log = jest.fn();
beforeEach(() => log.mockClear());

const Content = ({ name }: { name: string }) => {
  useTabFocusHandlers({ onTabFocus: () => log(`focus ${name}`), onTabBlur: () => log(`blur ${name}`) });
  return <Text>{`Page ${name}`}</Text>;
};

const withPages = (...keys: string[]): TabPagesProps => ({
  pages: keys.map((key) => ({ key, label: key, content: <Content name={key} /> })),
  renderTabBar: (bar) => <TabBar {...bar} callActionCheckingInternet={(action) => action} />,
});

const pages = (includeHiddenElements: boolean) =>
  screen.getAllByText(/^Page/, { includeHiddenElements }).flatMap(({ children }) => children);
const shownPages = () => pages(false);
const mountedPages = () => pages(true);

test.each([
  ['swipeable', TabPages, true],
  ['sticky', StickyTabsView, false],
])('%s pages expose only the active one, and tell each about its focus', async (_, Tabs, canSwipe) => {
  await render(<Tabs {...withPages('a', 'b')} enableHorizontalScroll={canSwipe} />);
  expect(mountedPages()).toEqual(['Page a', 'Page b']);
  await userEvent.press(screen.getByRole('tab', { name: 'b' }));
  expect(shownPages()).toEqual(['Page b']);
  // Unmounting runs the effect's cleanup for the page still active, which logs the final `blur b`.
  await screen.unmount();
  expect(log.mock.calls.flat()).toEqual(['focus a', 'blur a', 'focus b', 'blur b']);
});

test('a swipe mounts the lazy page that it reveals, and activates it on settling there', async () => {
  await render(<TabPages {...withPages('a', 'b', 'c')} lazy />);
  // The pager is found by its snapping prop, and the events below carry the offset and width that
  // a real scroll would report.
  const [pager] = screen.container.queryAll(({ props }) => 'snapToInterval' in props);
  if (!pager) throw new Error('The pager was not rendered.');
  const scroll = (event: string, x: number) =>
    fireEvent(pager, event, {
      nativeEvent: { contentOffset: { x }, layoutMeasurement: { width: 400 } },
    });
  expect(mountedPages()).toEqual(['Page a']);
  await scroll('scroll', 300);
  // 300 of 400 is three quarters of a page, so stopping there must leave a active. At 400 the
  // offset is exactly one page, which selects index 1. Page c never comes into view and stays
  // unmounted.
  await scroll('momentumScrollEnd', 300);
  expect(shownPages()).toEqual(['Page a']);
  await scroll('momentumScrollEnd', 400);
  expect(shownPages()).toEqual(['Page b']);
  expect(mountedPages()).toEqual(['Page a', 'Page b']);
});

test('the active page is found by its key while pages are added and removed', async () => {
  const ref = createRef<TabPagesHandle>();
  const tabs = (...keys: string[]) => <TabPages {...withPages(...keys)} ref={ref} initialActiveTab="c" />;
  await render(tabs('a', 'c'));
  await screen.rerender(tabs('a', 'b', 'c'));
  // An unknown key must be ignored. Storing it would make the lookup fail and fall back to index
  // 0, showing a.
  await act(() => ref.current?.goToPage('unknown'));
  expect(shownPages()).toEqual(['Page c']);
  await act(() => ref.current?.goToPage('b'));
  expect(shownPages()).toEqual(['Page b']);
  // The selected key b is now gone, so `findIndex` gives -1, which is raised to 0 and shows a.
  await screen.rerender(tabs('a', 'c'));
  expect(shownPages()).toEqual(['Page a']);
});
