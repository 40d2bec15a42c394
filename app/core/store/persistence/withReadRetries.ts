import { waitDelay } from '../../time/waitDelay';
import type { DeviceStores } from './SliceStorage';

const RETRY_DELAYS = [250, 500, 1000, 2000];

/** A failed read may only mean that storage is busy. A slow read has no timeout. */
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

/** Wraps both stores so that failed reads are retried. */
export const withReadRetries = (
  { keyValueStore, secretStore }: DeviceStores,
  onUnreadableSecret: (error: unknown) => void,
): DeviceStores => ({
  keyValueStore: { ...keyValueStore, getItem: (key) => readWithRetries(keyValueStore, key) },
  secretStore: {
    ...secretStore,
    // A secret whose encryption key is lost never becomes readable. It counts as missing, so a new one can be
    // stored.
    getItem: (key) =>
      readWithRetries(secretStore, key).catch((error: unknown) => {
        onUnreadableSecret(error);
        return null;
      }),
  },
});
