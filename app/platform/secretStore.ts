/** Stores small secrets, such as tokens, encrypted. Whole records don't belong here. */
export type SecretStore = {
  /** Resolves to null when nothing is stored under the key, or when the value can't be decrypted. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, secret: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};

export declare const secretStore: SecretStore;
