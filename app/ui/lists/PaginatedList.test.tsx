import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { PaginatedList } from './PaginatedList';
import { PaginatedSectionList } from './PaginatedSectionList';

type Item = { id: string };

const items = (count: number): Item[] => Array.from({ length: count }, (_, index) => ({ id: `${index}` }));

const LIST_HEIGHT = 600;

const setUp = async (props: Partial<Parameters<typeof PaginatedList<Item>>[0]> = {}) => {
  const onLoadMore = jest.fn();
  const drawn: string[] = [];
  const renderItem = ({ item }: { item: Item }) => {
    drawn.push(item.id);
    return <Text>row {item.id}</Text>;
  };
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
  await render(list());
  return { onLoadMore, drawn, redraw: (changed: typeof props) => screen.rerender(list(changed)) };
};

const scrollView = () => {
  if (!screen.root) throw new Error('There is no list');
  return screen.root;
};

const restAt = (distanceFromEnd: number) =>
  fireEvent(scrollView(), 'momentumScrollEnd', {
    nativeEvent: {
      layoutMeasurement: { height: LIST_HEIGHT, width: 300 },
      contentSize: { height: 2000, width: 300 },
      contentOffset: { y: 2000 - LIST_HEIGHT - distanceFromEnd, x: 0 },
    },
  });

const layOut = async (contentHeight: number) => {
  // The list draws its rows in batches.
  await act(() => jest.runAllTimers());
  await fireEvent(scrollView(), 'layout', { nativeEvent: { layout: { height: LIST_HEIGHT, width: 300 } } });
  await fireEvent(scrollView(), 'contentSizeChange', 300, contentHeight);
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['close to the end', 20, {}, 1],
  ['further away', 21, {}, 0],
  ['while a page loads', 0, { isLoadingMore: true }, 0],
  ['without further pages', 0, { hasMoreItems: false }, 0],
  ['without rows', 0, { items: [] }, 0],
])('at rest %s', async (_, distance, props, calls) => {
  const { onLoadMore } = await setUp(props);
  await restAt(distance);
  expect(onLoadMore).toHaveBeenCalledTimes(calls);
});

test('a scroll that reaches the end and comes to rest there asks once, and the next one again', async () => {
  const { onLoadMore, redraw } = await setUp();
  const arrive = async () => {
    await fireEvent(scrollView(), 'endReached');
    await restAt(0);
  };
  await arrive();
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  await redraw({ isLoadingMore: true });
  await redraw({});
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  await restAt(0);
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

test('a page may only lengthen a section that is there', async () => {
  const onLoadMore = jest.fn();
  const list = (count: number) => (
    <PaginatedSectionList
      sections={[{ data: items(count) }]}
      renderItem={() => null}
      hasMoreItems
      onLoadMore={onLoadMore}
    />
  );
  await render(list(3));
  await layOut(200);
  await screen.rerender(list(6));
  await layOut(400);
  expect(onLoadMore).toHaveBeenCalledTimes(2);
});

test('pages too short to be scrolled are followed by the next one; one that failed, only after a refresh', async () => {
  const { onLoadMore, redraw } = await setUp();
  await layOut(200);
  expect(onLoadMore).toHaveBeenCalledTimes(1);

  await redraw({ isLoadingMore: true });
  // The rows may be there before the owner says that the load has ended.
  await redraw({ isLoadingMore: true, items: items(6) });
  await layOut(400);
  expect(onLoadMore).toHaveBeenCalledTimes(1);
  await redraw({ items: items(6) });
  expect(onLoadMore).toHaveBeenCalledTimes(2);

  await redraw({ isLoadingMore: true, items: items(6) });
  await redraw({ items: items(6) });
  expect(onLoadMore).toHaveBeenCalledTimes(2);

  await redraw({ refreshing: true, items: items(6) });
  expect(onLoadMore).toHaveBeenCalledTimes(2);
  await redraw({ refreshing: false, items: items(6) });
  expect(onLoadMore).toHaveBeenCalledTimes(3);
});

test('says why it is empty, but not while it loads', async () => {
  const emptyMessage = { icon: 'image', text: 'Nothing here' };
  const { redraw } = await setUp({ items: [], emptyMessage });
  expect(screen.getByText('Nothing here')).toBeOnTheScreen();
  await redraw({ refreshing: true });
  expect(screen.queryByText('Nothing here')).toBeNull();
});

test('draws only the row whose item has changed', async () => {
  const rows = items(3);
  const { drawn, redraw } = await setUp({ items: rows });
  drawn.length = 0;
  await redraw({ items: [...rows.slice(0, 2), { id: '2' }], isLoadingMore: true });
  expect(drawn).toEqual(['2']);
});
