import { createStore, del, get, set, update } from 'idb-keyval';

import { lazily } from './lazily';
import type { SecretStore } from './secretStore';

type Encrypted = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const database = createStore('secretStore', 'secrets');

/** A number, so that no secret can have the same name. */
const KEY = 0;

/** The browser keeps the key and uses it for us, but shows it to nobody, not even to us. */
const getKey = lazily(async (): Promise<CryptoKey> => {
  const stored = await get<CryptoKey>(KEY, database);
  if (stored) return stored;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Two tabs may start at once: the key that was stored first is the one for both.
  await update<CryptoKey>(KEY, (other) => other ?? fresh, database);
  return (await get<CryptoKey>(KEY, database)) ?? fresh;
});

const encryptedStore: SecretStore = {
  async getItem(name) {
    const [key, encrypted] = await Promise.all([getKey(), get<Encrypted>(name, database)]);
    if (!encrypted) return null;
    try {
      const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: encrypted.iv }, key, encrypted.data);
      return new TextDecoder().decode(text);
    } catch {
      // Damaged, or encrypted with a key that is gone: no later try would open it.
      return null;
    }
  },
  async setItem(name, secret) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(secret);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
    await set(name, { iv, data } satisfies Encrypted, database);
  },
  removeItem: (name) => del(name, database),
};

const memory = new Map<string, string>();

const memoryStore: SecretStore = {
  getItem: async (name) => memory.get(name) ?? null,
  setItem: async (name, secret) => void memory.set(name, secret),
  removeItem: async (name) => void memory.delete(name),
};

// Browsers encrypt only on https and localhost. Elsewhere a secret lasts as long as the page.
export const secretStore: SecretStore = globalThis.crypto?.subtle ? encryptedStore : memoryStore;
