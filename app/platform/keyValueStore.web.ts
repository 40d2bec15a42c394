import { createStore, del, get, keys, set } from 'idb-keyval';

import type { KeyValueStore } from './keyValueStore';

// IndexedDB: localStorage refuses more than about 5 MB.
const database = createStore('keyValueStore', 'texts');

export const keyValueStore: KeyValueStore = {
  getItem: async (key) => (await get<string>(key, database)) ?? null,
  setItem: (key, text) => set(key, text, database),
  removeItem: (key) => del(key, database),
  getAllKeys: () => keys<string>(database),
};
