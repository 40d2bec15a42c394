/** Persists strings on the device, up to tens of megabytes each. It isn't encrypted, so secrets don't belong here. */
export type KeyValueStore = {
  /** Resolves to null when nothing is stored under the key. */
  getItem(key: string): Promise<string | null>;
  /** Resolves once the value has been persisted. */
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
};

export declare const keyValueStore: KeyValueStore;
