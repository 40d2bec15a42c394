import { isMap, type Map } from 'immutable';

import { isLike } from './isLike';
import type { CreateSliceStorage } from './SliceStorage';
import { wholeSlice } from './wholeSlice';

/**
 * Persists a map as one string, and restores only the entries that are like the example. It names the parts that
 * whoever reads an entry takes for granted.
 */
export const mapLike =
  <ID, Entry>(example: NoInfer<Partial<Entry>>): CreateSliceStorage<Map<ID, Entry>> =>
  (...args) => {
    const storage = wholeSlice<Map<ID, Entry>>(...args);
    return {
      ...storage,
      read: async (text) => {
        const entries = await storage.read(text);
        return isMap(entries) ? entries.filter((entry) => isLike(entry, example)) : undefined;
      },
    };
  };
