const { existsSync } = require('node:fs');
const { join } = require('node:path');

/** A build reads these settings from environment variables or the .env file. `.env.example` documents them. */
const NAMES = [
  'BASE_URL',
  'BASE_WEB_URL',
  'ABOUT_URL',
  'NEWS_URL',
  'DASHBOARD_URL',
  'FAN_WALL_TERMS_AND_CONDITIONS_URL',
  'APP_CLIENT_ID',
  'APP_CLIENT_NAME',
  'APP_CLIENT_SECRET',
  'BUGSNAG_API_KEY',
  'BUGSNAG_RELEASE_STAGE',
  'PUSHER_APP_KEY',
  'PUSHER_CLUSTER',
  'PUSHER_HOST',
  'PUSHER_PORT',
  'ONE_SIGNAL_APP_ID',
  'GOOGLE_MAPS_API_KEY',
  'GOOGLE_MAPS_URL',
  'MAP_TILES_URL',
  'FACEBOOK_APP_ID',
  'FACEBOOK_CLIENT_TOKEN',
  'FACEBOOK_DISPLAY_NAME',
  'APPLE_SIGN_IN',
  'IS_PRODUCTION_FIREBASE_EVENT',
  'FIREBASE_WEB_CONFIG',
  'YANGO_API_URL',
  'YANGO_CLIENT_ID',
  'YANGO_API_KEY',
  'YANGO_APP_CODE',
  'YANGO_APP_LINK_DOMAIN',
  'YANGO_APPMETRICA_TRACKING_ID',
  'YANGO_APP_NAME_REF',
];

/** Unset settings are omitted, because the app has a default for each. */
exports.readSettings = () =>
  Object.fromEntries(NAMES.filter((name) => process.env[name]).map((name) => [name, process.env[name]]));

const firebaseFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' };

/** These files come with a Firebase project. Without them the app builds and runs without Firebase. */
exports.firebaseFiles = Object.values(firebaseFiles).every((file) => existsSync(join(__dirname, file)))
  ? firebaseFiles
  : undefined;
