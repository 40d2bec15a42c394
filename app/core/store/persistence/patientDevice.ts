import { waitDelay } from '../../time/waitDelay';
import type { Device } from './SlicePlace';

const RETRY_DELAYS = [250, 500, 1000, 2000];

/** A device that refuses once may be busy. One that is slow is waited for. */
const readPatiently = async (store: { getItem(key: string): Promise<string | null> }, key: string) => {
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
export const createPatientDevice = (
  { keyValueStore, secretStore }: Device,
  onUnreadableSecret: (error: unknown) => void,
): Device => ({
  keyValueStore: { ...keyValueStore, getItem: (key) => readPatiently(keyValueStore, key) },
  secretStore: {
    ...secretStore,
    // A secret whose key is lost stays unreadable for ever: it counts as none, so that the next one can be kept.
    getItem: (key) =>
      readPatiently(secretStore, key).catch((error: unknown) => {
        onUnreadableSecret(error);
        return null;
      }),
  },
});
