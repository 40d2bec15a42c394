import { createStore, del, get, keys, set } from 'idb-keyval';

import type { KeyValueStore } from './keyValueStore';

declare global {
  /** `index.html` reads all entries while the app's code is loading. They are valid until any tab writes. */
  var textsReadAhead: Promise<Map<string, string> | undefined> | undefined;
}

// This uses IndexedDB because localStorage is limited to about 5 MB.
const database = createStore('keyValueStore', 'texts');

const readKeys = new Set<string>();
let writes: BroadcastChannel | undefined;

/** Only the first read of a key is served ahead. A later one may be part of an update that has to see the latest text. */
const getItem = async (key: string) => {
  const readAhead = readKeys.has(key) ? undefined : globalThis.textsReadAhead;
  readKeys.add(key);
  const texts = await readAhead;
  const text = texts && globalThis.textsReadAhead ? texts.get(key) : await get<string>(key, database);
  texts?.delete(key);
  return text ?? null;
};

const announceWrite = () => {
  globalThis.textsReadAhead = undefined;
  (writes ??= new BroadcastChannel('keyValueStore')).postMessage(null);
};

export const keyValueStore: KeyValueStore = {
  getItem,
  async setItem(key, text) {
    announceWrite();
    await set(key, text, database);
  },
  async removeItem(key) {
    announceWrite();
    await del(key, database);
  },
  getAllKeys: () => keys<string>(database),
};
