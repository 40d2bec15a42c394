/*
 * Writes items through a `StateStorage` set up as version 1, then starts the app's store on the
 * same memory device and checks the shape in which the data comes back.
 */
import { Map, OrderedSet } from 'immutable';

import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { mapInChunks } from '@/core/store/persistence/mapInChunks';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { StateStorage } from '@/core/store/persistence/StateStorage';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import { createAppStore } from './createAppStore';

const page = { current_page: 2, per_page: 10, total_pages: 5, total_records: 42 };

test('migrates the items that the first version persisted', async () => {
  const device = createMemoryStores();
  const slices = {
    items: mapInChunks,
    listShownItemIDs: wholeSlice,
    itemsByCategoryPagination: wholeSlice,
  };
  // The name has to match that of the app's own storage, or `restoreAll` would not find these
  // entries.
  const old = new StateStorage({ name: 'itemsStore', slices, version: 1 }, device, jest.fn());
  await old.read({});
  await old.write({
    items: Map([
      [5, { id: 5, category_id: 7 }],
      [9, { id: 9, category_id: [7, 8] }],
      [6, { id: 6 }],
    ]),
    listShownItemIDs: OrderedSet([9, 6, 404, 5]),
    itemsByCategoryPagination: Map({ 12: page, 3: page }),
  });

  const api = new AuthenticatedApiClient();
  const { store, persistor } = createAppStore({ api, device, onBackground: () => undefined });
  await persistor.restoreAll();
  const { items, listShownItemIDs, itemsByCategoryPagination } = store.getState().itemsStore;
  // A single category becomes a list of one, so 7 gives [7], and a missing category becomes an
  // empty list.
  expect(items.map(({ category_id }) => category_id).toObject()).toEqual({ 5: [7], 9: [7, 8], 6: [] });
  // The flat list 9, 6, 404, 5 is split by category and keeps its order: 9 belongs to 7 and 8, and
  // 5 to 7. Item 6 has no category and 404 no item, so both drop out.
  expect(listShownItemIDs).toEqual(
    Map([
      [7, OrderedSet([9, 5])],
      [8, OrderedSet([9])],
    ]),
  );
  expect(itemsByCategoryPagination.get(12)).toEqual(page);
  await persistor.flush();
  expect(device.entries.get('itemsStore')).toMatch(/^3\n/);
});
