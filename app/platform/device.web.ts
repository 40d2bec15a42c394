import Constants from 'expo-constants';
import { createStore, get, update } from 'idb-keyval';

import type { Device } from './device';
import { randomID } from './randomID';

const ID = 'id';
const database = createStore('device', 'identity');

export const device: Device = {
  getVersion: () => Constants.expoConfig?.version ?? '',
  async getUniqueId() {
    const fresh = randomID();
    // Two tabs may launch at once, and both must use the id that was stored first.
    await update<string>(ID, (stored) => stored ?? fresh, database);
    return (await get<string>(ID, database)) ?? fresh;
  },
  systemName: 'Browser',
  isEmulator: async () => false,
};
