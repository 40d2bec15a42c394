/*
 * Measures how the cost of a change to the item store grows when it holds ten times as many items,
 * and what restoring them costs beyond parsing their JSON. Two stores, kept in memory, go through
 * the same changes, each timed up to the end of its persisting. The last part launches the app
 * again from what the big store has written, so it depends on the runs before it.
 */
import { getItemsForMap } from '@/catalogue/itemsStore/itemsSelectors';
import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { responseOf } from '@/core/store/storeFixtures';
import { createAppStore } from '@/frame/createAppStore';
import { changeLocale } from '@/localisation/localeActions';

import { compare } from './harness/compare';
import { manyItems } from './manyItems';

/**
 * With the `device` of an earlier launch this acts as a restart; without one the app starts empty.
 */
const launch = async (device = createMemoryStores()) => {
  const api = new AuthenticatedApiClient();
  const app = createAppStore({ api, device, onBackground: () => undefined });
  await app.persistor.restoreAll();
  return { ...app, device };
};

/** Builds a store with 50 of its items on the map. Each change includes running the selectors and persisting. */
const openGuide = async (count: number) => {
  const { store, persistor, device } = await launch();
  // Returns the flush's promise, so that the timing includes the writing and no change overlaps
  // the next.
  const receive = (type: string, payload: unknown, meta?: unknown) => {
    store.dispatch(responseOf(type, payload, meta));
    getItemsForMap(store.getState());
    return persistor.flush();
  };
  const items = manyItems(count);
  store.dispatch(changeLocale('fr'));
  await receive('FETCH_SEARCH_ITEMS', { items });
  // These are the IDs 101 to 150, so item 120 and the merged pages below are among them.
  await receive('FETCH_ITEMS', { items: items.slice(100, 150) });

  // Makes successive changes differ: the ratings run from 1 to 5 and start over, and the two pages
  // alternate between distance 1 and 2. An equal value could be skipped as no change.
  let turn = 0;
  const pages = [1, 2].map((distance) => manyItems(10, 101).map((item) => ({ ...item, distance })));
  return {
    device,
    rate: () => receive('RATE_ITEM', { itemID: 120, rating: (turn++ % 5) + 1 }, { itemID: 120 }),
    mark: () => receive('MARK_ITEM_AS_FAVORITE', 120, { itemID: 120 }),
    mergePage: () => receive('FETCH_SEARCH_ITEMS', { items: pages[turn++ % 2] }),
  };
};

const small = await openGuide(500);
const big = await openGuide(5000);

// Ten times the items may take at most four times as long: 0.5 ms allows 2 ms.
await compare(
  { label: 'A rating among 500 items', run: small.rate },
  { label: 'among 5000', run: big.rate, atMost: 4 },
);
await compare(
  { label: 'A favourite among 500 items', run: small.mark },
  { label: 'among 5000', run: big.mark, atMost: 4 },
);
await compare(
  { label: 'A page of ten merged into 500 items', run: small.mergePage },
  { label: 'into 5000', run: big.mergePage, atMost: 4 },
);

// The app only reports a failed write, and restoring nothing would pass the limit.
const restored = (await launch(big.device)).store.getState().itemsStore.items.size;
// The merged pages reuse existing IDs, so the number is still exactly 5000.
if (restored !== 5000) throw new Error(`Only ${restored} of 5000 items were restored.`);

const texts = [...big.device.entries]
  .filter(([name]) => name.startsWith('itemsStore.'))
  .map(([, text]) => text);
await compare(
  { label: '5000 items: the JSON parsed', run: () => texts.map((text) => JSON.parse(text)) },
  { label: 'restored, until the first screen can render', run: () => launch(big.device), atMost: 3 },
);
