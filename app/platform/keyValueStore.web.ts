import { createStore, del, get, keys, set } from 'idb-keyval';

import type { KeyValueStore } from './keyValueStore';

// This uses IndexedDB because localStorage is limited to about 5 MB.
const database = createStore('keyValueStore', 'texts');

export const keyValueStore: KeyValueStore = {
  getItem: async (key) => (await get<string>(key, database)) ?? null,
  setItem: (key, text) => set(key, text, database),
  removeItem: (key) => del(key, database),
  getAllKeys: () => keys<string>(database),
};
