import { keys } from 'idb-keyval';

import { openDatabase } from './database.web';
import type { KeyValueStore } from './keyValueStore';

const database = openDatabase('keyValueStore', 'texts');

export const keyValueStore: KeyValueStore = {
  getItem: async (key) => (await database.get<string>(key)) ?? null,
  setItem: database.set,
  removeItem: database.delete,
  getAllKeys: () => keys<string>(database.store),
};
