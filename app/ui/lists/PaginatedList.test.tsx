/*
 * Tests when the paginated lists request another page, what they show without rows, which rows
 * they render again and how much room they leave at the bottom. `setUp` renders a list around a
 * mocked `onLoadMore`. No real layout or scrolling happens here, so `layOut` and `endScrollAt`
 * send the list the events that a device would send, and the tests then count the requests.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { InEnglish } from '@/localisation/localeFixtures';

import { PaginatedList } from './PaginatedList';
import { PaginatedSectionList } from './PaginatedSectionList';

type Item = { id: string };

/**
 * The ids run from '0' upwards. Each call creates new objects, so two calls give equal rows that
 * are not identical.
 */
const items = (count: number): Item[] => Array.from({ length: count }, (_, index) => ({ id: `${index}` }));

const LIST_HEIGHT = 600;

const setUp = async (props: Partial<Parameters<typeof PaginatedList<Item>>[0]> = {}) => {
  const onLoadMore = jest.fn();
  const rendered: string[] = [];
  // This function is created once per `setUp` and keeps its identity across rerenders. A new one
  // each time could itself make rows render again and spoil the count in `rendered`.
  const renderItem = ({ item }: { item: Item }) => {
    rendered.push(item.id);
    return <Text>row {item.id}</Text>;
  };
  // Changed props apply to one render only. A later `rerender({})` returns to the props given to
  // `setUp`.
  const list = (changed: typeof props = {}) => (
    <PaginatedList
      items={items(3)}
      renderItem={renderItem}
      hasMoreItems
      onLoadMore={onLoadMore}
      {...props}
      {...changed}
    />
  );
  await render(list(), { wrapper: InEnglish });
  return { onLoadMore, rendered, rerender: (changed: typeof props) => screen.rerender(list(changed)) };
};

/**
 * The scroll view is the outermost element that the list renders, so events fired at the root
 * reach its handlers.
 */
const scrollView = () => {
  if (!screen.root) throw new Error('There is no list');
  return screen.root;
};

/**
 * With a distance of 20 the offset is 2000 - 600 - 20 = 1380, so the visible part ends at 1980 of
 * 2000.
 */
const endScrollAt = (distanceFromEnd: number) =>
  fireEvent(scrollView(), 'momentumScrollEnd', {
    nativeEvent: {
      layoutMeasurement: { height: LIST_HEIGHT, width: 300 },
      contentSize: { height: 2000, width: 300 },
      contentOffset: { y: 2000 - LIST_HEIGHT - distanceFromEnd, x: 0 },
    },
  });

/**
 * Sends the viewport height first and then the content height. Content below 600 can't scroll, so
 * no scroll event could ever request the next page.
 */
const layOut = async (contentHeight: number) => {
  // The list renders its rows in batches.
  await act(() => jest.runAllTimers());
  await fireEvent(scrollView(), 'layout', { nativeEvent: { layout: { height: LIST_HEIGHT, width: 300 } } });
  await fireEvent(scrollView(), 'contentSizeChange', 300, contentHeight);
};

// `layOut` runs all timers by hand, which needs fake ones.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The columns are the case, the distance from the end, the changed props and the expected number
// of requests. The last three cases stop right at the end, so only their props can hold the
// request back.
test.each([
  ['close to the end', 20, {}, 1],
  ['further away', 21, {}, 0],
  ['while a page loads', 0, { isLoadingMore: true }, 0],
  ['without further pages', 0, { hasMoreItems: false }, 0],
  ['without rows', 0, { items: [] }, 0],
])('a scroll that ends %s', async (_, distance, props, calls) => {
  const { onLoadMore } = await setUp(props);
  await endScrollAt(distance);
  expect(onLoadMore).toHaveBeenCalledTimes(calls);
});

test('requests one page per scroll to the end', async () => {
  const { onLoadMore, rerender } = await setUp();
  // Reaching the end fires both events, and together they may cause only one request.
  const arrive = async () => {
    await fireEvent(scrollView(), 'endReached');
    await endScrollAt(0);
  };
  await arrive();
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  // The page ends without new rows. That alone must not start another request, but the next scroll
  // to the end does.
  await rerender({ isLoadingMore: true });
  await rerender({});
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  await endScrollAt(0);
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

// The number of sections stays at 1 here. Only a count that includes the rows shows the growth,
// from 1 + 3 = 4 to 1 + 6 = 7.
test('keeps paging when a page only extends an existing section', async () => {
  const onLoadMore = jest.fn();
  const list = (count: number) => (
    <PaginatedSectionList
      sections={[{ data: items(count) }]}
      renderItem={() => null}
      hasMoreItems
      onLoadMore={onLoadMore}
    />
  );
  await render(list(3), { wrapper: InEnglish });
  await layOut(200);
  await screen.rerender(list(6));
  await layOut(400);
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

test('keeps loading while the list is too short to scroll, and retries a failed page only after a refresh', async () => {
  const { onLoadMore, rerender } = await setUp();
  await layOut(200);
  expect(onLoadMore).toHaveBeenCalledTimes(1);

  await rerender({ isLoadingMore: true });
  // The rows can arrive before the parent clears its loading flag.
  await rerender({ isLoadingMore: true, items: items(6) });
  // 400 is still shorter than the viewport of 600, but the request has to wait until the loading
  // flag clears.
  await layOut(400);
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  await rerender({ items: items(6) });
  expect(onLoadMore).toHaveBeenCalledTimes(2);

  // Loading starts and stops with six rows before and after, which is how a failed page looks to
  // the list. Requesting again at once would loop for as long as the failure lasts.
  await rerender({ isLoadingMore: true, items: items(6) });
  await rerender({ items: items(6) });
  expect(onLoadMore).toHaveBeenCalledTimes(2);

  // The refresh lifts that block, but the request only follows when the refresh has ended.
  await rerender({ refreshing: true, items: items(6) });
  expect(onLoadMore).toHaveBeenCalledTimes(2);
  await rerender({ refreshing: false, items: items(6) });
  expect(onLoadMore).toHaveBeenCalledTimes(3);
});

test('shows the empty message, except while refreshing', async () => {
  const emptyMessage = { icon: 'image', text: 'Nothing here' };
  const { rerender } = await setUp({ items: [], emptyMessage });
  expect(screen.getByText('Nothing here')).toBeOnTheScreen();
  await rerender({ refreshing: true });
  expect(screen.queryByText('Nothing here')).toBeNull();
});

test('re-renders only the row whose item has changed', async () => {
  const rows = items(3);
  const { rendered, rerender } = await setUp({ items: rows });
  // Forgets the rows of the first render, so that only later ones count.
  rendered.length = 0;
  // The array is new, but its first two items are the same objects as before. The third has an
  // equal id and a new identity, which is enough to render it again.
  await rerender({ items: [...rows.slice(0, 2), { id: '2' }], isLoadingMore: true });
  expect(rendered).toEqual(['2']);
});

// The columns are the tab bar's height, `isAboveFooter` and the expected bottom padding. The inset
// of 48 is needed only where nothing else lies between the list and the system bar.
test.each([
  ['at the bottom of the window', undefined, false, 48],
  ['above a tab bar', 80, false, 0],
  ['above a footer', undefined, true, 0],
])(
  'the last row of a list %s scrolls clear of the system bar',
  async (_, tabBarHeight, isAboveFooter, room) => {
    await render(
      <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
        <BottomTabBarHeightContext value={tabBarHeight}>
          <PaginatedList items={items(1)} renderItem={() => null} isAboveFooter={isAboveFooter} />
        </BottomTabBarHeightContext>
      </SafeAreaInsetsContext>,
    );
    expect(StyleSheet.flatten(scrollView().props.contentContainerStyle)).toMatchObject({
      paddingBottom: room,
    });
  },
);
