import type { ExpoConfig } from 'expo/config';
import { withEntitlementsPlist, withPodfile, withPodfileProperties } from 'expo/config-plugins';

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

/** By default the package also announces background location and motion tracking, which the app never uses. */
const onlyWhileInUse = {
  locationAlwaysAndWhenInUsePermission: false,
  locationAlwaysPermission: false,
  motionUsagePermission: false,
};

const offersAppleSignIn = settings.APPLE_SIGN_IN === 'true';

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
    usesAppleSignIn: offersAppleSignIn,
    infoPlist: { CFBundleDevelopmentRegion: 'fr', ...usageDescriptions.fr },
    ...(site && { associatedDomains: [`applinks:${site.hostname}`] }),
    ...(firebaseFiles && { googleServicesFile: firebaseFiles.ios }),
  },
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/app-icon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    // This plugin has to be the first. Xcode itself turns its mode into "production" when it signs for distribution.
    ...(settings.ONE_SIGNAL_APP_ID
      ? [['onesignal-expo-plugin', { mode: 'development' }] satisfies [string, unknown]]
      : []),
    'expo-font',
    ['expo-splash-screen', { image: mark, imageWidth: 288, backgroundColor: green }],
    'expo-localization',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
    ['expo-location', onlyWhileInUse],
    '@maplibre/maplibre-react-native',
    ['expo-image-picker', { microphonePermission: false }],
    '@react-native-community/datetimepicker',
    'expo-apple-authentication',
    ...(settings.FACEBOOK_APP_ID ? [['react-native-fbsdk-next', facebook] satisfies [string, unknown]] : []),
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

/**
 * Facebook's SDK starts with the app, and can't without an app id. `react-native.config.js` leaves out its native
 * module, but Expo links its start-up code by a list of its own.
 */
const withFacebookIfConfigured = (plain: ExpoConfig) =>
  withPodfile(plain, (podfile) => {
    const { modResults } = podfile;
    const linksModules = /use_expo_modules!.*/;
    if (!linksModules.test(modResults.contents)) throw new Error('The Podfile links no Expo modules.');
    modResults.contents = modResults.contents.replace(
      linksModules,
      settings.FACEBOOK_APP_ID
        ? 'use_expo_modules!'
        : "use_expo_modules!(exclude: ['react-native-fbsdk-next'])",
    );
    return podfile;
  });

/** A free developer account can't sign an app with this entitlement, which the installed package always adds. */
const withoutAppleSignIn = (plain: ExpoConfig) =>
  withEntitlementsPlist(plain, (entitlements) => {
    delete entitlements.modResults['com.apple.developer.applesignin'];
    return entitlements;
  });

const nativeChanges = [
  withFacebookIfConfigured,
  ...(offersAppleSignIn ? [] : [withoutAppleSignIn]),
  ...(firebaseFiles ? [withFrameworks] : []),
];

export default nativeChanges.reduce((changed, change) => change(changed), config);
