// These mocks are needed only where the whole app is mounted.
import 'react-native-gesture-handler/jestSetup';

import { configure } from '@testing-library/react-native';

// The package's own mock never calls a listener, so controls that check the connection would take the app for offline.
jest.mock('@react-native-community/netinfo', () => ({
  ...jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock.js'),
  addEventListener: (listener: (state: object) => void) => {
    listener({ isConnected: true, isInternetReachable: true });
    return () => undefined;
  },
}));

jest.mock('expo-localization', () => ({ getLocales: () => [{ languageCode: 'fr' }] }));

jest.mock('expo-location', () => ({
  ...jest.requireActual('expo-location'),
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
  getCurrentPositionAsync: jest.fn(),
  watchPositionAsync: jest.fn(),
  hasServicesEnabledAsync: async () => true,
  getProviderStatusAsync: async () => ({ locationServicesEnabled: true, networkAvailable: true }),
}));

// The app logs every request, and some packages print deprecation warnings as soon as they are imported.
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

// The timeouts are generous because all other checks run at the same time.
jest.setTimeout(480_000);
configure({ asyncUtilTimeout: 30_000 });
