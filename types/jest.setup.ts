/** Stand-ins for packages of the device that can't run in a test. What they store lasts as long as the test file. */

const mockMemory = () => {
  const texts = new Map<string, string>();
  return {
    getItem: async (key: string) => texts.get(key) ?? null,
    setItem: async (key: string, text: string) => void texts.set(key, text),
    removeItem: async (key: string) => void texts.delete(key),
    getAllKeys: async () => [...texts.keys()],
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

jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.0.0', getAndroidId: () => 'device-id' }));

jest.mock('expo-device', () => ({ isDevice: true }));

jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));
