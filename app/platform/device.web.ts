import Constants from 'expo-constants';
import { createStore, get, update } from 'idb-keyval';

import type { Device } from './device';

const ID = 'id';
const database = createStore('device', 'identity');

/** `crypto.randomUUID` is unavailable over plain HTTP. */
const makeId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

export const device: Device = {
  getVersion: () => Constants.expoConfig?.version ?? '',
  async getUniqueId() {
    const fresh = makeId();
    // Two tabs may launch at once, and both must use the id that was stored first.
    await update<string>(ID, (stored) => stored ?? fresh, database);
    return (await get<string>(ID, database)) ?? fresh;
  },
  systemName: 'Browser',
  isEmulator: async () => false,
};
