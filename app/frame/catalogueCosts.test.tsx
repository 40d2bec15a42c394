/*
 * Measures what a single dispatched action costs in a store full of items: how many models are
 * built, how many rows render again and how much is written to the device. `openGuide` fills a
 * real app store, flushes it and draws the rows; the `costOf` that it returns clears the three
 * counters, dispatches one response and flushes again before it reads them. The test rates an item
 * in a large and a small store, then expects no cost at all from actions that change no item.
 */
import { act, render } from '@testing-library/react-native';
import { memo, useEffect } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { parseAllTypesCachedCategories } from '@/catalogue/categories/CategoriesApi';
import { serverCategory } from '@/catalogue/categories/categoryFixtures';
import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { Place } from '@/catalogue/items/Place';
import { getItemsForMap } from '@/catalogue/itemsStore/itemsSelectors';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { responseOf } from '@/core/store/storeFixtures';
import { useSelector } from '@/core/store/useSelector';
import { changeLocale } from '@/localisation/localeActions';

import { manyItems } from '../../bench/manyItems';
import { createAppStore } from './createAppStore';

const onRowDrawn = jest.fn();

const Row = memo(({ item }: { item: ItemPropType }) => {
  // Without a dependency list the effect runs after every render of the row, so the calls of the
  // mock count renders. `memo` skips a row whose item is still the same object.
  useEffect(() => onRowDrawn(item.id));
  return <Text>{`${item.name}: ${item.averageRating}`}</Text>;
});
Row.displayName = 'Row';

const Rows = () => useSelector(getItemsForMap).map((item) => <Row key={item.id} item={item} />);

const categories = () =>
  parseAllTypesCachedCategories([serverCategory(1), serverCategory(2, { parent_id: 1 })]);

/** Sets up a store with many persisted items and renders 50 of them. */
const openGuide = async (count: number) => {
  const device = createMemoryStores();
  const api = new AuthenticatedApiClient();
  const { store, persistor } = createAppStore({ api, device, onBackground: () => undefined });
  await persistor.restoreAll();
  const receive = (type: string, payload: unknown, meta?: unknown) =>
    store.dispatch(responseOf(type, payload, meta));
  const items = manyItems(count);
  store.dispatch(changeLocale('fr'));
  receive('FETCH_CATEGORIES', categories());
  receive('FETCH_SEARCH_ITEMS', { items });
  receive('FETCH_ITEMS', { items: items.slice(100, 150) });
  await persistor.flush();
  await render(
    <Provider store={store}>
      <Rows />
    </Provider>,
  );

  const costOf = async (type: string, payload?: unknown, meta?: unknown) => {
    const buildModel = jest.spyOn(Place, 'fromJSON').mockClear();
    onRowDrawn.mockClear();
    // Setting up the guide has already written to the device, so the log is emptied to leave only
    // the writes of this action.
    device.writes.length = 0;
    await act(() => receive(type, payload, meta));
    await persistor.flush();
    return {
      models: buildModel.mock.calls.length,
      rows: onRowDrawn.mock.calls.length,
      written: device.writes.reduce((sum, [, length]) => sum + length, 0),
    };
  };
  return { costOf, again: () => manyItems(10, 101) };
};

test('the cost of a change does not grow with the number of stored items', async () => {
  const big = await openGuide(5000);
  expect(onRowDrawn).toHaveBeenCalledTimes(50);
  const rating = { itemID: 120, rating: 5 };
  const inBig = await big.costOf('RATE_ITEM', rating, rating);
  expect(inBig).toMatchObject({ models: 1, rows: 1 });
  expect(inBig.written).toBeLessThan(150_000);
  const inSmall = await (await openGuide(500)).costOf('RATE_ITEM', rating, rating);
  // The big store holds ten times as many items. Writing them all again for one rating would give
  // a ratio near 10 instead of less than 1.2.
  expect(inBig.written / inSmall.written).toBeLessThan(1.2);

  const nothing = { models: 0, rows: 0, written: 0 };
  expect(await big.costOf('OPEN_MENU_DRAWER', [])).toEqual(nothing);
  expect(await big.costOf('FETCH_CATEGORIES', categories())).toEqual(nothing);
  expect(await big.costOf('FETCH_SEARCH_ITEMS', { items: big.again() })).toEqual(nothing);
});
