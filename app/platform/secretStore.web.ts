import { createStore, del, get, set, update } from 'idb-keyval';

import { lazily } from './lazily';
import type { SecretStore } from './secretStore';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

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

const sealedStore: SecretStore = {
  async getItem(name) {
    const [key, sealed] = await Promise.all([getKey(), get<Sealed>(name, database)]);
    if (!sealed) return null;
    try {
      const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data);
      return new TextDecoder().decode(text);
    } catch {
      // Damaged, or sealed with a key that is gone: no later try would open it.
      return null;
    }
  },
  async setItem(name, secret) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(secret);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
    await set(name, { iv, data } satisfies Sealed, database);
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
export const secretStore: SecretStore = globalThis.crypto?.subtle ? sealedStore : memoryStore;
