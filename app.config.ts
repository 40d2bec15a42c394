import type { ExpoConfig } from 'expo/config';
import { withPodfileProperties } from 'expo/config-plugins';

import { firebaseFiles, readSettings } from './build-settings.js';

const settings = readSettings();

const green = '#006b35';
const mark = './app/assets/splash-icon.png';

/** iOS shows these texts in its permission dialogs. */
const usageDescriptions = {
  fr: {
    NSLocationWhenInUseUsageDescription: 'Ulvara montre ce qui se trouve près de vous.',
    NSPhotoLibraryUsageDescription: 'Ulvara ajoute les photos que vous choisissez.',
    NSCameraUsageDescription: 'Ulvara ajoute les photos que vous prenez.',
  },
  en: {
    NSLocationWhenInUseUsageDescription: 'Ulvara shows what is near you.',
    NSPhotoLibraryUsageDescription: 'Ulvara adds the photos that you choose.',
    NSCameraUsageDescription: 'Ulvara adds the photos that you take.',
  },
};

/** Universal links and Android app links work once the site lists the app in its "/.well-known/" folder. */
const site = settings.BASE_WEB_URL?.startsWith('https:') ? new URL(settings.BASE_WEB_URL) : undefined;

/** The SDK only signs people in, so its tracking stays off. */
const facebook = {
  appID: settings.FACEBOOK_APP_ID,
  clientToken: settings.FACEBOOK_CLIENT_TOKEN,
  displayName: settings.FACEBOOK_DISPLAY_NAME ?? 'Ulvara',
  scheme: `fb${settings.FACEBOOK_APP_ID}`,
  advertiserIDCollectionEnabled: false,
  autoLogAppEventsEnabled: false,
  iosUserTrackingPermission: false,
};

const config: ExpoConfig = {
  name: 'Ulvara',
  slug: 'ulvara',
  scheme: 'ulvara',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './app/assets/app-icon.png',
  locales: { fr: { ios: usageDescriptions.fr }, en: { ios: usageDescriptions.en } },
  android: {
    package: 'com.ulvara.app',
    adaptiveIcon: { foregroundImage: mark, backgroundColor: green },
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    ...(site && {
      intentFilters: [
        {
          action: 'VIEW',
          category: ['BROWSABLE', 'DEFAULT'],
          autoVerify: true,
          data: ['category/', 'resetpassword'].map((path) => ({
            scheme: 'https',
            host: site.hostname,
            pathPrefix: `${site.pathname}${path}`,
          })),
        },
      ],
    }),
    ...(firebaseFiles && { googleServicesFile: firebaseFiles.android }),
  },
  ios: {
    bundleIdentifier: 'com.ulvara.app',
    usesAppleSignIn: true,
    infoPlist: { CFBundleDevelopmentRegion: 'fr', ...usageDescriptions.fr },
    ...(site && { associatedDomains: [`applinks:${site.hostname}`] }),
    ...(firebaseFiles && { googleServicesFile: firebaseFiles.ios }),
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/app-icon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    'expo-font',
    ['expo-splash-screen', { image: mark, imageWidth: 288, backgroundColor: green }],
    'expo-localization',
    'expo-secure-store',
    'expo-sqlite',
    'expo-location',
    '@maplibre/maplibre-react-native',
    ['expo-image-picker', { microphonePermission: false }],
    '@react-native-community/datetimepicker',
    'expo-apple-authentication',
    ...(settings.FACEBOOK_APP_ID ? [['react-native-fbsdk-next', facebook] satisfies [string, unknown]] : []),
    ...(settings.ONE_SIGNAL_APP_ID
      ? [['onesignal-expo-plugin', { mode: 'production' }] satisfies [string, unknown]]
      : []),
    ...(firebaseFiles
      ? [['@react-native-firebase/app', { ios: { disableSPM: true } }] satisfies [string, unknown]]
      : []),
  ],
  extra: { settings },
};

/** Firebase's pods can't be linked as plain libraries. */
const withFrameworks = (plain: ExpoConfig) =>
  withPodfileProperties(plain, (podfile) => {
    podfile.modResults['ios.useFrameworks'] = 'static';
    return podfile;
  });

export default firebaseFiles ? withFrameworks(config) : config;
