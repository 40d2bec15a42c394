import { compactJSON } from '@/platform/compactJSON';
import type { KeyValueStore } from '@/platform/keyValueStore';

import { defaultLogger, type Logger } from '../logging/logger';
import { storeWithTimeout } from './storeWithTimeout';

export type CacheEntry<Data> = {
  data: Data;
  /** The ETag of the response that the data came from. A local change drops it. */
  etag?: string;
  savedAt: Date;
};

/** Persists one cache entry under one storage key. */
export class CacheStorage<Data> {
  constructor(
    private readonly name: string,
    private readonly store: Pick<KeyValueStore, 'getItem' | 'setItem' | 'removeItem'> = storeWithTimeout,
    private readonly logger: Pick<Logger, 'log'> = defaultLogger,
  ) {}

  /** Rejects when storage is unreadable or the entry isn't JSON. */
  async get(): Promise<CacheEntry<Data> | undefined> {
    const text = await this.store.getItem(this.name);
    const stored = text && JSON.parse(text);
    if (!stored?.data || !stored.savedAt) return undefined;
    return { data: stored.data, etag: stored.etag, savedAt: new Date(stored.savedAt) };
  }

  async set(data: Data, etag?: string): Promise<Data> {
    const entry: CacheEntry<Data> = { data, etag, savedAt: new Date() };
    try {
      await this.store.setItem(this.name, compactJSON(JSON.stringify(entry)));
    } catch (error) {
      this.logger.log(`CacheStorage::set - can't write "${this.name}"`, error);
      throw error;
    }
    return data;
  }

  clear(): Promise<void> {
    return this.store.removeItem(this.name);
  }
}
