/** @jest-environment node */
// jsdom has no Web Crypto and can't store a key.
import 'fake-indexeddb/auto';
import { createStore, entries, update } from 'idb-keyval';

import type { SecretStore } from './secretStore';

/**
 * Each call evaluates the module afresh, as a reload or another tab would: the cached key and the
 * in-memory secrets are gone, while the database stays.
 */
const openPage = () => {
  const page: { secretStore?: SecretStore } = {};
  jest.isolateModules(() => Object.assign(page, jest.requireActual('./secretStore')));
  if (!page.secretStore) throw new Error('The page did not load');
  return page.secretStore;
};

const database = createStore('secretStore', 'secrets');

test('a secret survives a reload, and is stored only encrypted', async () => {
  // Two tabs that launch at once must end up with the same key.
  await Promise.all([openPage().setItem('token', 'très secret'), openPage().setItem('other', 'x')]);
  const later = openPage();
  expect(await later.getItem('token')).toBe('très secret');
  expect(await later.getItem('other')).toBe('x');

  const stored = await entries(database);
  // The entry that holds the key has no `data`, so this leaves the two encrypted values.
  const bytes = stored.flatMap(([, value]) => (value.data ? [Buffer.from(value.data).toString()] : []));
  expect(bytes).toHaveLength(2);
  expect(bytes.join()).not.toContain('secret');
  const key = stored.map(([, value]) => value).find((value) => value instanceof CryptoKey);
  expect(key).toMatchObject({ extractable: false });

  await later.removeItem('token');
  expect(await openPage().getItem('token')).toBeNull();
});

test('a corrupt secret counts as missing', async () => {
  await openPage().setItem('token', 'secret');
  // The `iv` stays valid, but AES-GCM authenticates the data, so decrypting these bytes throws
  // instead of returning garbage.
  await update('token', (encrypted) => ({ ...encrypted, data: new ArrayBuffer(32) }), database);
  expect(await openPage().getItem('token')).toBeNull();
});

test('without Web Crypto a secret is kept only in memory', async () => {
  // The module picks its store while it is evaluated, so this has to come before `openPage`.
  const subtle = jest.spyOn(globalThis.crypto, 'subtle', 'get').mockReturnValue(undefined as never);
  const page = openPage();
  await page.setItem('only here', 'secret');
  expect(await page.getItem('only here')).toBe('secret');
  // A second page has its own memory, so it can't see the secret.
  expect(await openPage().getItem('only here')).toBeNull();
  expect((await entries(database)).map(([name]) => name)).not.toContain('only here');
  subtle.mockRestore();
});
