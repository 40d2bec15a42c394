/*
 * Measures in Node what it costs to persist the app's state, with stores in memory in place of a
 * device. It sets a locale change that goes through the whole store against writing the text
 * alone. Then it sets one changed record among 500 against one among 5000, and a full restore
 * against bare JSON parsing. The guides come from one factory, whose functions share the current
 * items, so each write builds on the one before.
 */
import { Map } from 'immutable';

import { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { mapInChunks } from '@/core/store/persistence/mapInChunks';
import { createMemoryStores } from '@/core/store/persistence/memoryStores';
import { StateStorage } from '@/core/store/persistence/StateStorage';
import { createAppStore } from '@/frame/createAppStore';
import { changeLocale } from '@/localisation/localeActions';

import { compare } from './harness/compare';
import { printLine } from './harness/report';

const device = createMemoryStores();
const { store, persistor } = createAppStore({
  api: new AuthenticatedApiClient(),
  device,
  onBackground: () => undefined,
});
// The restore has to end first, or its work would run into the timings.
await persistor.restoreAll();

let isFrench = false;
/**
 * Consecutive calls never give the same locale: the first gives 'fr', the second 'en', the third
 * 'fr' again.
 */
const nextLocale = () => ((isFrench = !isFrench) ? 'fr' : 'en');

await compare(
  {
    label: 'A changed locale: its text alone, stored',
    run: () => device.keyValueStore.setItem('locale', JSON.stringify(nextLocale())),
  },
  {
    label: 'dispatched, and written by the app',
    // The run returns the promise of the flush, so it ends with the write and not with the
    // dispatch.
    run: () => {
      store.dispatch(changeLocale(nextLocale()));
      return persistor.flush();
    },
  },
);

/** The record is as big as a place with its texts in two languages, attributes and opening hours: 3.7 KB. */
const createRecord = (id: number) => ({
  id,
  type: 'place',
  category_id: [id % 40],
  rating: { average: 4, count: 12 },
  user_rating: null as { rating: number } | null,
  locales: ['fr', 'en'].map((locale) => ({ locale, name: `${id}`, description: 'word '.repeat(165) })),
  attributes: Array.from({ length: 14 }, (_, order) => ({
    id: order,
    value: `value ${order}`,
    type: 'TEXT',
    order,
  })),
  hours: Array.from({ length: 21 }, (_, day) => ({ day: day % 7, open: '09:00', close: '18:00' })),
});

const createGuide = async (count: number) => {
  const guideDevice = createMemoryStores();
  const createStorage = () =>
    new StateStorage({ name: 'guide', slices: { items: mapInChunks } }, guideDevice, console.error);
  const storage = createStorage();
  await storage.read({ items: Map() });
  let items = Map(Array.from({ length: count }, (_, id) => [id, createRecord(id)] as const));
  await storage.write({ items });
  // The entry that lists the chunks is written last. Dropping it leaves the JSON of the records
  // alone. These strings are taken before any rating, so they differ from what is restored later
  // by one small field.
  const texts = [...guideDevice.entries.values()].slice(0, -1);

  let rating = 0;
  // The rating goes up with each call, so the record is never equal to the stored one. The key
  // `count / 2` exists, 250 among 500, so the record made by `createRecord(0)` is built but not
  // used. All other records stay the same objects.
  const rate = () => {
    rating += 1;
    items = items.update(count / 2, createRecord(0), (record) => ({ ...record, user_rating: { rating } }));
    return storage.write({ items });
  };
  // Clears the log of the initial write, so that the sum below covers one rating only.
  guideDevice.writes.length = 0;
  await rate();
  const written = guideDevice.writes.reduce((sum, [, length]) => sum + length, 0);
  printLine(`Written for one changed record among ${count}`, `${(written / 1000).toFixed(0)} KB`);
  return {
    rate,
    // A new storage on the same device has to read everything from there, as it holds nothing from
    // earlier writes.
    restore: () => createStorage().read({ items: Map() }),
    texts,
    firstChunk: items.take(16).toArray(),
  };
};

const small = await createGuide(500);
const big = await createGuide(5000);

// The two guides differ tenfold in size, so a cost that grows with the number of records shows
// between them.
await compare(
  { label: 'One changed record: its 16 neighbours as JSON', run: () => JSON.stringify(big.firstChunk) },
  { label: 'written, among 500', run: small.rate },
  { label: 'written, among 5000', run: big.rate },
);

await compare(
  { label: '5000 records: the JSON parsed', run: () => big.texts.map((text) => JSON.parse(text)) },
  { label: 'restored', run: big.restore },
);
