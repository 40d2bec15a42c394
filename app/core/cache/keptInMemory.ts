import { type CacheEntry, CacheStorage } from './CacheStorage';

type Storage<Data> = Pick<CacheStorage<Data>, 'get' | 'set' | 'clear'>;

/**
 * Reads a large entry only once, and doesn't write it again for a 304. That suits a list that is revalidated on every
 * request and belongs to no user: its age is not persisted, and another tab's changes go unnoticed.
 */
export const keptInMemory = <Data>(name: string): Storage<Data> => {
  const storage = new CacheStorage<Data>(name);
  let entry: CacheEntry<Data> | undefined;
  return {
    async get() {
      const stored = entry ?? (await storage.get());
      // A write that ended during the read is newer.
      return (entry ??= stored);
    },
    async set(data, etag) {
      if (data !== entry?.data || etag !== entry?.etag) await storage.set(data, etag);
      entry = { data, etag, savedAt: new Date() };
      return data;
    },
    async clear() {
      await storage.clear();
      entry = undefined;
    },
  };
};
