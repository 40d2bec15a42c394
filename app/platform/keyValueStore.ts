/** Texts kept on this device. Holds large values (tens of megabytes); nothing secret belongs here. */
export type KeyValueStore = {
  /** Null when nothing is stored under the key. */
  getItem(key: string): Promise<string | null>;
  /** Resolves once the value is safely on the device. */
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
};

export declare const keyValueStore: KeyValueStore;
