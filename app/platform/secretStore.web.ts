import { createStore, del, get, set, update } from 'idb-keyval';

import type { SecretStore } from './secretStore';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const KEY_NAME = 'key';
const keyDatabase = createStore('secretStoreKey', 'keys');
const secrets = createStore('secretStore', 'secrets');

let key: Promise<CryptoKey> | undefined;

/** The browser keeps the key and uses it for us, but hands it to nobody: not to us either. */
const loadKey = async (): Promise<CryptoKey> => {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Two tabs may start at once: the first key that was stored is the one for both.
  await update<CryptoKey>(KEY_NAME, (stored) => stored ?? fresh, keyDatabase);
  return (await get<CryptoKey>(KEY_NAME, keyDatabase)) ?? fresh;
};

const getKey = () => {
  key ??= loadKey().catch((error: unknown) => {
    key = undefined;
    throw error;
  });
  return key;
};

const sealedStore: SecretStore = {
  async getItem(name) {
    const sealed = await get<Sealed>(name, secrets);
    if (!sealed) return null;
    const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await getKey(), sealed.data);
    return new TextDecoder().decode(text);
  },
  async setItem(name, secret) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(secret);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
    await set(name, { iv, data } satisfies Sealed, secrets);
  },
  removeItem: (name) => del(name, secrets),
};

const memory = new Map<string, string>();

const memoryStore: SecretStore = {
  getItem: async (name) => memory.get(name) ?? null,
  setItem: async (name, secret) => void memory.set(name, secret),
  removeItem: async (name) => void memory.delete(name),
};

// Browsers encrypt only on https and localhost. Elsewhere a secret lasts as long as the page.
export const secretStore: SecretStore = globalThis.crypto?.subtle ? sealedStore : memoryStore;
