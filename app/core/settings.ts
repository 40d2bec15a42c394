import Constants from 'expo-constants';

import { localServerURL } from '@/platform/localServer';

/** What the build was given (see `app.config.ts`). An empty value counts as not given. */
const given: Record<string, string | undefined> = Constants.expoConfig?.extra?.settings ?? {};

const local = new URL(localServerURL);
const localPort = local.port || (local.protocol === 'https:' ? '443' : '80');

/**
 * The build-time values of the app. With none given it runs against the local server, which also answers like
 * the outside services that the app calls.
 */
export const settings = {
  /** Root of the REST server. Ends with a slash. */
  BASE_URL: given.BASE_URL || `${localServerURL}api/`,
  /** Root of the public web site, where shared links lead. Ends with a slash. */
  BASE_WEB_URL: given.BASE_WEB_URL || localServerURL,
  ABOUT_URL: given.ABOUT_URL || `${localServerURL}pages/about`,
  NEWS_URL: given.NEWS_URL || `${localServerURL}pages/news`,
  DASHBOARD_URL: given.DASHBOARD_URL || `${localServerURL}pages/dashboard`,
  FAN_WALL_TERMS_AND_CONDITIONS_URL:
    given.FAN_WALL_TERMS_AND_CONDITIONS_URL || `${localServerURL}pages/terms`,

  /** The local server knows the app by these. */
  APP_CLIENT_ID: given.APP_CLIENT_ID || 'ulvara-app',
  APP_CLIENT_NAME: given.APP_CLIENT_NAME || 'Ulvara',
  APP_CLIENT_SECRET: given.APP_CLIENT_SECRET || 'ulvara-local-secret',

  PUSHER_APP_KEY: given.PUSHER_APP_KEY || 'ulvara',
  PUSHER_CLUSTER: given.PUSHER_CLUSTER || 'eu',
  /** Empty with a cluster of its own: the service then knows its hosts. */
  PUSHER_HOST: given.PUSHER_HOST || (given.PUSHER_CLUSTER ? '' : local.hostname),
  PUSHER_PORT: given.PUSHER_PORT || (given.PUSHER_CLUSTER ? '' : localPort),

  /** Root of the places, geocoding and directions services. Ends with a slash. */
  GOOGLE_MAPS_URL: given.GOOGLE_MAPS_URL || localServerURL,
  GOOGLE_MAPS_API_KEY: given.GOOGLE_MAPS_API_KEY || '',

  /** Root of the ride-fare service, without a closing slash. */
  YANGO_API_URL: given.YANGO_API_URL || `${localServerURL}yango`,
  YANGO_CLIENT_ID: given.YANGO_CLIENT_ID || '',
  YANGO_API_KEY: given.YANGO_API_KEY || '',
  YANGO_APP_CODE: given.YANGO_APP_CODE || '',
  /** Domain of the links that open the ride-hailing app; the app code stands before it. */
  YANGO_APP_LINK_DOMAIN: given.YANGO_APP_LINK_DOMAIN || 'redirect.appmetrica.yandex.com',
  YANGO_APPMETRICA_TRACKING_ID: given.YANGO_APPMETRICA_TRACKING_ID || '',
  YANGO_APP_NAME_REF: given.YANGO_APP_NAME_REF || '',

  /** These services stay off without their key. */
  BUGSNAG_API_KEY: given.BUGSNAG_API_KEY || '',
  BUGSNAG_RELEASE_STAGE: given.BUGSNAG_RELEASE_STAGE || 'development',
  ONE_SIGNAL_APP_ID: given.ONE_SIGNAL_APP_ID || '',
  FACEBOOK_DISPLAY_NAME: given.FACEBOOK_DISPLAY_NAME || 'Ulvara',
  IS_PRODUCTION_FIREBASE_EVENT: given.IS_PRODUCTION_FIREBASE_EVENT || undefined,
};
