import { keyValueStore, type KeyValueStore } from '@/platform/keyValueStore';

const STORAGE_KEY = 'currentDevice';

/** This device as the server knows it. */
export type CurrentDevice = {
  deviceID: number;
  /** What push notifications find the device by. */
  playerID?: string;
};

export class CurrentDeviceStorage {
  constructor(private readonly store: Pick<KeyValueStore, 'getItem' | 'setItem'> = keyValueStore) {}

  /** Null when nothing is stored, nothing when it can't be read. */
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
