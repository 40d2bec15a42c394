import type * as presses from '@/platform/ignoreBlindPresses';

/** These mocks replace native packages that can't run in Jest. What they store lasts until the test file ends. */

const mockMemory = () => {
  const values = new Map<string, string>();
  return {
    getItem: async (key: string) => values.get(key) ?? null,
    setItem: async (key: string, text: string) => void values.set(key, text),
    removeItem: async (key: string) => void values.delete(key),
    getAllKeys: async () => [...values.keys()],
  };
};

jest.mock('expo-sqlite/kv-store', () => ({ Storage: mockMemory() }));

jest.mock('expo-secure-store', () => {
  const memory = mockMemory();
  return {
    getItemAsync: memory.getItem,
    setItemAsync: memory.setItem,
    deleteItemAsync: memory.removeItem,
  };
});

jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.0.0',
  getAndroidId: () => 'device-id',
  getIosIdForVendorAsync: async () => 'device-id',
}));

jest.mock('expo-device', () => ({ isDevice: true }));

jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));

// A test renders a later screen without its chunk, with which the texts of that would come.
jest.mock('@/localisation/catalogues/startCatalogues', () => {
  const { startCatalogues: start } = jest.requireActual('@/localisation/catalogues/startCatalogues');
  const { laterCatalogues: later } = jest.requireActual('@/localisation/catalogues/laterCatalogues');
  return { startCatalogues: { en: { ...start.en, ...later.en }, fr: { ...start.fr, ...later.fr } } };
});

// React Native's XMLHttpRequest needs a device.
jest.mock('@/platform/uploadForm', () => ({
  uploadForm: (url: string, options: RequestInit) => fetch(url, options),
}));

// The package looks up its native module as soon as it is imported.
jest.mock('react-native-share', () => ({ open: jest.fn() }));
jest.mock('@maplibre/maplibre-react-native', () => jest.requireActual('./nativeMapMock'));

// The testing library presses at once and in one place, which the app would take for double presses. So its presses
// have no position here, like those of a key.
jest.mock('@/platform/ignoreBlindPresses', () => {
  const actual = jest.requireActual<typeof presses>('@/platform/ignoreBlindPresses');
  return {
    ...actual,
    ignoreBlindPresses: (onPress: (event: unknown) => void) => (event: unknown) =>
      actual.ignoreBlindPresses(() => onPress(event))({ currentTarget: null }),
  };
});
