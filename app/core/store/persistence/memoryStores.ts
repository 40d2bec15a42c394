import type { DeviceStores } from './SliceStorage';

/** Creates in-memory stores for tests and benchmarks. Their content outlives a Redux store, as on a device. */
export const createMemoryStores = () => {
  const entries = new Map<string, string>();
  const secrets = new Map<string, string>();
  /** This logs the key and the length of every write. */
  const writes: [name: string, length: number][] = [];

  const storeFor = (texts: Map<string, string>) => ({
    getItem: async (key: string) => texts.get(key) ?? null,
    setItem: async (key: string, text: string) => {
      writes.push([key, text.length]);
      texts.set(key, text);
    },
    removeItem: async (key: string) => void texts.delete(key),
    getAllKeys: async () => [...texts.keys()],
  });

  const device: DeviceStores = { keyValueStore: storeFor(entries), secretStore: storeFor(secrets) };
  return { ...device, entries, secrets, writes };
};
