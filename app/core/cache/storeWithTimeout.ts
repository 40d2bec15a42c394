import { keyValueStore, type KeyValueStore } from '@/platform/keyValueStore';

import { waitAtMost } from '../time/waitAtMost';

/** In milliseconds. */
const LONGEST_WAIT = 5000;

const rejectIfHung = async <Result>(operation: Promise<Result>): Promise<Result> => {
  await waitAtMost(LONGEST_WAIT, operation);
  return Promise.race([operation, Promise.reject(new Error('Storage does not respond'))]);
};

/**
 * The device's store for whatever the app can do without. Storage that hangs counts as storage that fails, so nobody
 * waits for it to sign in, to log out or to save.
 */
export const storeWithTimeout: Omit<KeyValueStore, 'getAllKeys'> = {
  getItem: (key) => rejectIfHung(keyValueStore.getItem(key)),
  setItem: (key, text) => rejectIfHung(keyValueStore.setItem(key, text)),
  removeItem: (key) => rejectIfHung(keyValueStore.removeItem(key)),
};
