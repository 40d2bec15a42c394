import { update } from 'idb-keyval';

import { openDatabase } from './database.web';
import { lazily } from './lazily';
import type { SecretStore } from './secretStore';

type Encrypted = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const database = openDatabase('secretStore', 'secrets');

/** This is a number, so it can't collide with a secret's name. */
const KEY = 0;

/** The key is non-extractable: the browser stores and uses it, but no script can read it. */
const getKey = lazily(async (): Promise<CryptoKey> => {
  const stored = await database.get<CryptoKey>(KEY);
  if (stored) return stored;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Two tabs may launch at once, and both must use the key that was stored first.
  await update<CryptoKey>(KEY, (other) => other ?? fresh, database.store);
  return (await database.get<CryptoKey>(KEY)) ?? fresh;
});

const encryptedStore: SecretStore = {
  async getItem(name) {
    const [key, encrypted] = await Promise.all([getKey(), database.get<Encrypted>(name)]);
    if (!encrypted) return null;
    try {
      const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: encrypted.iv }, key, encrypted.data);
      return new TextDecoder().decode(text);
    } catch {
      // The value is corrupt or its key is lost, so a retry would fail too.
      return null;
    }
  },
  async setItem(name, secret) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(secret);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
    await database.set(name, { iv, data } satisfies Encrypted);
  },
  removeItem: database.delete,
};

const memory = new Map<string, string>();

const memoryStore: SecretStore = {
  getItem: async (name) => memory.get(name) ?? null,
  setItem: async (name, secret) => void memory.set(name, secret),
  removeItem: async (name) => void memory.delete(name),
};

// Web Crypto exists only on HTTPS and localhost. Elsewhere secrets are kept in memory until the page closes.
export const secretStore: SecretStore = globalThis.crypto?.subtle ? encryptedStore : memoryStore;
