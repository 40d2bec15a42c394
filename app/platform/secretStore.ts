/** Small texts that nobody else may read: tokens, never whole records. */
export type SecretStore = {
  /** Null when nothing is stored under the key, or when it can no longer be read. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, secret: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

export declare const secretStore: SecretStore;
