import * as SecureStore from 'expo-secure-store';

import type { SecretStore } from './secretStore';

// Locking the phone sends the app to the background, where it persists its state, so the keychain must stay
// writable.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secretStore: SecretStore = {
  getItem: (key) => SecureStore.getItemAsync(key, options),
  setItem: (key, secret) => SecureStore.setItemAsync(key, secret, options),
  removeItem: (key) => SecureStore.deleteItemAsync(key, options),
};
