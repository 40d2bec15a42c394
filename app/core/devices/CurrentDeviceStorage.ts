import type { KeyValueStore } from '@/platform/keyValueStore';

import { storeWithTimeout } from '../cache/storeWithTimeout';

const STORAGE_KEY = 'currentDevice';

/** This is the device's registration on the server. */
export type CurrentDevice = {
  deviceID: number;
  /** The push service addresses the device by this id. */
  playerID?: string;
};

export class CurrentDeviceStorage {
  constructor(private readonly store: Pick<KeyValueStore, 'getItem' | 'setItem'> = storeWithTimeout) {}

  /** Resolves to null when nothing is stored, and to undefined when storage is unreadable. */
  async getCurrentDevice(): Promise<CurrentDevice | null | undefined> {
    try {
      return JSON.parse((await this.store.getItem(STORAGE_KEY)) ?? 'null');
    } catch {
      return undefined;
    }
  }

  async setCurrentDevice(device: CurrentDevice): Promise<CurrentDevice> {
    await this.store.setItem(STORAGE_KEY, JSON.stringify(device));
    return device;
  }
}
