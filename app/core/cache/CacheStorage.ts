import { keyValueStore, type KeyValueStore } from '@/platform/keyValueStore';

import { defaultLogger, type Logger } from '../logging/logger';

export type CacheEntry<Data> = {
  data: Data;
  /** Of the server's answer that the data came from. Absent once the data was changed on the device. */
  etag?: string;
  savedAt: Date;
};

/** One record under one key of the device. */
export class CacheStorage<Data> {
  constructor(
    private readonly name: string,
    private readonly store: Pick<KeyValueStore, 'getItem' | 'setItem' | 'removeItem'> = keyValueStore,
    private readonly logger: Pick<Logger, 'log'> = defaultLogger,
  ) {}

  /** Fails when the device can't be read or holds no JSON. */
  async get(): Promise<CacheEntry<Data> | undefined> {
    const text = await this.store.getItem(this.name);
    const stored = text && JSON.parse(text);
    if (!stored?.data || !stored.savedAt) return undefined;
    return { data: stored.data, etag: stored.etag, savedAt: new Date(stored.savedAt) };
  }

  async set(data: Data, etag?: string): Promise<Data> {
    const entry: CacheEntry<Data> = { data, etag, savedAt: new Date() };
    try {
      await this.store.setItem(this.name, JSON.stringify(entry));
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
