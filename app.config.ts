import type { ExpoConfig } from 'expo/config';
import { existsSync } from 'node:fs';

import { readSettings } from './build-settings.js';

const settings = readSettings();

/** These files come with an account at the service; without them the app builds and runs without it. */
const androidServices = './google-services.json';
const iosServices = './GoogleService-Info.plist';
const hasFirebase = existsSync(androidServices) && existsSync(iosServices);

const config: ExpoConfig = {
  name: 'Ulvara',
  slug: 'ulvara',
  scheme: 'ulvara',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './app/assets/app-icon.png',
  android: {
    package: 'com.ulvara.app',
    adaptiveIcon: { foregroundImage: './app/assets/splash-icon.png', backgroundColor: '#006b35' },
    ...(hasFirebase && { googleServicesFile: androidServices }),
  },
  ios: {
    bundleIdentifier: 'com.ulvara.app',
    ...(hasFirebase && { googleServicesFile: iosServices }),
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/app-icon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-font',
    [
      'expo-splash-screen',
      { image: './app/assets/splash-icon.png', imageWidth: 200, backgroundColor: '#006b35' },
    ],
    'expo-localization',
    'expo-secure-store',
    'expo-sqlite',
    ['expo-location', { locationWhenInUsePermission: 'Ulvara montre ce qui se trouve près de vous.' }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Ulvara ajoute les photos que vous choisissez.',
        cameraPermission: 'Ulvara ajoute les photos que vous prenez.',
        microphonePermission: false,
      },
    ],
    '@react-native-community/datetimepicker',
    ...(settings.ONE_SIGNAL_APP_ID
      ? [['onesignal-expo-plugin', { mode: 'production' }] satisfies [string, unknown]]
      : []),
    ...(hasFirebase ? ['@react-native-firebase/app'] : []),
  ],
  extra: { settings },
};

export default config;
