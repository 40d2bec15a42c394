import { waitDelay } from '../../time/waitDelay';
import type { DeviceStores } from './SliceStorage';

const RETRY_DELAYS = [250, 500, 1000, 2000];

/** A device that refuses once may be busy. One that is slow is waited for. */
const readWithRetries = async (store: { getItem(key: string): Promise<string | null> }, key: string) => {
  for (const delay of RETRY_DELAYS) {
    try {
      return await store.getItem(key);
    } catch {
      await waitDelay(delay);
    }
  }
  return store.getItem(key);
};

/** Reads again what the device refuses. */
export const withReadRetries = (
  { keyValueStore, secretStore }: DeviceStores,
  onUnreadableSecret: (error: unknown) => void,
): DeviceStores => ({
  keyValueStore: { ...keyValueStore, getItem: (key) => readWithRetries(keyValueStore, key) },
  secretStore: {
    ...secretStore,
    // A secret whose key is lost stays unreadable for ever: it counts as none, so that the next one can be kept.
    getItem: (key) =>
      readWithRetries(secretStore, key).catch((error: unknown) => {
        onUnreadableSecret(error);
        return null;
      }),
  },
});
