import Constants from 'expo-constants';

import { localServerURL } from '@/platform/localServer';

/** These values come from the build (see `app.config.ts`). An empty value counts as unset. */
const given: Record<string, string | undefined> = Constants.expoConfig?.extra?.settings ?? {};

const local = new URL(localServerURL);
const localPort = local.port || (local.protocol === 'https:' ? '443' : '80');

/**
 * These are the app's build-time settings. The defaults point at the local server, which also stands in for the
 * third-party services.
 */
export const settings = {
  /** This is the root of the REST API, with a trailing slash. */
  BASE_URL: given.BASE_URL || `${localServerURL}api/`,
  /** Shared links lead to this web site. The URL has a trailing slash. */
  BASE_WEB_URL: given.BASE_WEB_URL || localServerURL,
  ABOUT_URL: given.ABOUT_URL || `${localServerURL}pages/about`,
  NEWS_URL: given.NEWS_URL || `${localServerURL}pages/news`,
  DASHBOARD_URL: given.DASHBOARD_URL || `${localServerURL}pages/dashboard`,
  FAN_WALL_TERMS_AND_CONDITIONS_URL:
    given.FAN_WALL_TERMS_AND_CONDITIONS_URL || `${localServerURL}pages/terms`,

  /** The defaults are the client credentials that the local server accepts. */
  APP_CLIENT_ID: given.APP_CLIENT_ID || 'ulvara-app',
  APP_CLIENT_NAME: given.APP_CLIENT_NAME || 'Ulvara',
  APP_CLIENT_SECRET: given.APP_CLIENT_SECRET || 'ulvara-local-secret',

  PUSHER_APP_KEY: given.PUSHER_APP_KEY || 'ulvara',
  PUSHER_CLUSTER: given.PUSHER_CLUSTER || 'eu',
  /** Host and port stay empty when a cluster is set, because the service derives them from it. */
  PUSHER_HOST: given.PUSHER_HOST || (given.PUSHER_CLUSTER ? '' : local.hostname),
  PUSHER_PORT: given.PUSHER_PORT || (given.PUSHER_CLUSTER ? '' : localPort),

  /** This is the root of the places, geocoding and directions services, with a trailing slash. */
  GOOGLE_MAPS_URL: given.GOOGLE_MAPS_URL || localServerURL,
  GOOGLE_MAPS_API_KEY: given.GOOGLE_MAPS_API_KEY || '',

  /** This is the root of the vector tile service, with a trailing slash. Real places need real streets. */
  MAP_TILES_URL:
    given.MAP_TILES_URL || (given.BASE_URL ? 'https://tiles.openfreemap.org/' : `${localServerURL}tiles/`),

  /** This is the root of the ride-fare service, without a trailing slash. */
  YANGO_API_URL: given.YANGO_API_URL || `${localServerURL}yango`,
  YANGO_CLIENT_ID: given.YANGO_CLIENT_ID || '',
  YANGO_API_KEY: given.YANGO_API_KEY || '',
  YANGO_APP_CODE: given.YANGO_APP_CODE || '',
  /** Links that open the ride-hailing app use this domain, with the app code as a subdomain. */
  YANGO_APP_LINK_DOMAIN: given.YANGO_APP_LINK_DOMAIN || 'redirect.appmetrica.yandex.com',
  YANGO_APPMETRICA_TRACKING_ID: given.YANGO_APPMETRICA_TRACKING_ID || '',
  YANGO_APP_NAME_REF: given.YANGO_APP_NAME_REF || '',

  /** Each of these services is disabled when its key is empty. */
  BUGSNAG_API_KEY: given.BUGSNAG_API_KEY || '',
  BUGSNAG_RELEASE_STAGE: given.BUGSNAG_RELEASE_STAGE || 'development',
  ONE_SIGNAL_APP_ID: given.ONE_SIGNAL_APP_ID || '',
  FACEBOOK_APP_ID: given.FACEBOOK_APP_ID || '',
  FACEBOOK_DISPLAY_NAME: given.FACEBOOK_DISPLAY_NAME || 'Ulvara',
  /** Only a build that asked for Apple's permission can offer this. */
  APPLE_SIGN_IN: given.APPLE_SIGN_IN === 'true',
  IS_PRODUCTION_FIREBASE_EVENT: given.IS_PRODUCTION_FIREBASE_EVENT || undefined,
};
