import * as SecureStore from 'expo-secure-store';

import type { SecretStore } from './secretStore';

// The state is also kept when the app goes to the background, which is where a phone that gets locked sends it.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secretStore: SecretStore = {
  getItem: (key) => SecureStore.getItemAsync(key, options),
  setItem: (key, secret) => SecureStore.setItemAsync(key, secret, options),
  removeItem: (key) => SecureStore.deleteItemAsync(key, options),
};
