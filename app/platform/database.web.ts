import { createStore, del, get, set } from 'idb-keyval';

declare global {
  /** `index.html` reads each database while the app's code is loading. The entries are valid until any tab writes. */
  var readAhead: { [database: string]: Promise<Map<IDBValidKey, Promise<unknown>>> } | undefined;
}

/** Another tab may be launching, and what it has read ahead is now outdated. */
const announceWrite = () => {
  globalThis.readAhead = undefined;
  const writes = new BroadcastChannel('writes');
  writes.postMessage(null);
  writes.close();
};

/** This uses IndexedDB because localStorage is limited to about 5 MB. */
export const openDatabase = (name: string, storeName: string) => {
  const store = createStore(name, storeName);
  const readKeys = new Set<IDBValidKey>();

  return {
    store,
    /** Only the first read of a key is served ahead. A later one may be part of an update that has to see the latest value. */
    async get<Value>(key: IDBValidKey) {
      const readAhead = readKeys.has(key) ? undefined : globalThis.readAhead?.[name];
      readKeys.add(key);
      const entries = await readAhead;
      const value = await entries?.get(key);
      entries?.delete(key);
      return entries && globalThis.readAhead ? (value as Value | undefined) : get<Value>(key, store);
    },
    async set(key: IDBValidKey, value: unknown) {
      announceWrite();
      await set(key, value, store);
    },
    async delete(key: IDBValidKey) {
      announceWrite();
      await del(key, store);
    },
  };
};
