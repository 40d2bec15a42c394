/*
 * Builds the addresses that the app sends its requests to, or opens, out of values from
 * `settings`. Those without parameters are constants, fixed when the module loads, and the others
 * are functions that put ids and options into the path or the query. For `itemsURL`, small helpers
 * turn the optional filters into lists of key and value pairs, which are empty when there is
 * nothing to send. `withQuery` then joins the pairs in the order given.
 */
import { includeItemFollowersCount, maxDistanceToShowInMapInMeters } from '../edition/appConfig';
import { itemTypeOf } from '../itemKinds';
import { settings } from '../settings';

type ID = number | string;
type Query = [key: string, value: string | number][];

/** Values are not URL-encoded here, so callers must encode user input. */
const withQuery = (url: string, query: Query) =>
  `${url}?${query.map(([key, value]) => `${key}=${value}`).join('&')}`;

/**
 * Paths are appended without a separator, so this has to end with a slash: "oauth/login" follows
 * it directly.
 */
const { BASE_URL } = settings;

// Accounts and authentication

export const loginURL = `${BASE_URL}oauth/login`;
export const createAccountURL = `${BASE_URL}oauth/register`;
export const refreshTokenURL = `${BASE_URL}oauth/token/refresh`;
export const socialLoginURL = `${BASE_URL}oauth/social/attempt_login`;
export const socialSigninURL = `${BASE_URL}oauth/social/signin`;
export const userInformationURL = `${BASE_URL}account/user`;
export const forgotPasswordURL = `${BASE_URL}account/password/send_reset_email`;
export const setNewPasswordURL = `${BASE_URL}account/password/reset`;
export const changePasswordURL = `${BASE_URL}account/password/change`;
export const activateAccountURL = `${BASE_URL}account/activate`;
export const sendActivationCodeURL = `${BASE_URL}account/send_activation_email`;
export const editAccountURL = `${BASE_URL}account/edit_profile`;
export const accountSettingsURL = `${BASE_URL}account/settings`;

/** A user id can come from a notification, so it is escaped. */
export const userProfileURLFor = (userID: string) =>
  `${BASE_URL}account/profile/${encodeURIComponent(userID)}`;

/**
 * A chat id of null, undefined, 0 or "" leaves the whole query out, so that no "chat_id=null" is
 * sent.
 */
export const accountHeartbeatURL = (chatID?: ID | null) =>
  `${BASE_URL}account/heartbeat${chatID ? `?chat_id=${chatID}` : ''}`;

// Reference data

export const countriesURL = `${BASE_URL}countries`;
export const citiesURL = `${BASE_URL}cities`;
export const districtsURL = (cityID: ID) => `${BASE_URL}cities/${cityID}/districts`;
export const addressByCoordinatesURL = `${BASE_URL}addresses/coordinates`;

// Catalogue

export const venuePath = (isEvent?: boolean) => itemTypeOf(isEvent ? 'event' : 'place');

/**
 * This address already has its query, so `withQuery` can't extend it: that would add a second
 * question mark.
 */
export const categoriesURL = `${BASE_URL}core/data/categories?with=section_templates.attributes.field_type;section_templates.attributes.items`;
export const placesURL = `${BASE_URL}core/data/places`;
export const eventsURL = `${BASE_URL}core/data/events`;
/** These return all places or events at once, for editions without `remoteDataLoading`. */
export const placesCacheURL = `${BASE_URL}core/data/cache/places`;
export const eventsCacheURL = `${BASE_URL}core/data/cache/events`;

/**
 * Without an argument these are the favourite places, since `venuePath` takes undefined as false.
 */
export const favoritesURL = (isEvent?: boolean) =>
  `${BASE_URL}core/data/${venuePath(isEvent)}/account/favorites`;
export const rateURL = (isEvent: boolean, id: ID) => `${BASE_URL}core/data/${venuePath(isEvent)}/${id}/rate`;

export type ItemsQuery = {
  /** The server searches around this point. */
  lat: number;
  long: number;
  categoryID?: ID | null;
  tags?: ID[];
  /** Dates are "YYYY-MM-DD". */
  eventDate?: string | null;
  eventDates?: string[];
  eventDateFrom?: string | null;
  eventDateTo?: string | null;
  page?: number;
  perPage?: number;
  /**
   * This counts only together with `locale`, and is left out without one. Pass it as typed,
   * because `textParameters` escapes it, and a second escaping would turn "%20" into "%2520".
   */
  searchText?: string | null;
  locale?: string | null;
  /**
   * When true, the search is limited to the distance set in the app's configuration. Otherwise no
   * `distance` is sent.
   */
  limitByDistance?: boolean;
  /** Distance bands are in metres, as in "0:3000,3000:6000". */
  groupDistances?: string | null;
  selectTypeFilter?: ID[];
  booleanTypeFilter?: ID[];
  numberRangeTypeFilter?: Record<string, ID>[];
};

/**
 * Numbers the values from 0, so [4, 9] for "tags" gives "tags[0]=4" and "tags[1]=9". A missing or
 * empty list gives no pair, and a 0 inside the list is kept.
 */
const listParameters = (key: string, values: ID[] = []): Query =>
  values.map((value, position) => [`${key}[${position}]`, value]);

/**
 * Returns a list of one pair or none, so that the caller can spread it without a condition. Null,
 * undefined, "" and 0 all count as no value.
 */
const optionalParameter = (key: string, value?: ID | null): Query => (value ? [[key, value]] : []);

/**
 * A search by text and the follower counts exclude each other: `with` is added only when the text
 * or the locale is missing, and only if the configuration asks for it.
 */
const textParameters = ({ locale, searchText }: ItemsQuery): Query => {
  if (locale && searchText) {
    return [
      [`textSearch[${locale}]`, encodeURIComponent(searchText)],
      ['v2', 'true'],
    ];
  }
  return includeItemFollowersCount ? [['with', 'followers_count']] : [];
};

/**
 * The parameters keep this order whatever the options, and the tests compare the whole query. A
 * range's position is counted before empty ones drop out, so [{}, { id: 5 }] yields
 * "number_range_attributes[1][id]=5". The values of a range bypass `optionalParameter`, so a
 * minimum of 0 is sent.
 */
export const itemsURL = (options: ItemsQuery) =>
  withQuery(`${BASE_URL}v2/core/data/items`, [
    ['referencePointLat', options.lat],
    ['referencePointLng', options.long],
    ['page', options.page ?? 1],
    ['per_page', options.perPage ?? 50],
    ...optionalParameter('category_id', options.categoryID),
    ...listParameters('tags', options.tags),
    ...listParameters('event_dates', options.eventDates),
    ...listParameters('select_items', options.selectTypeFilter),
    ...listParameters('boolean_attributes', options.booleanTypeFilter),
    ...(options.numberRangeTypeFilter ?? []).flatMap((range, position) =>
      Object.entries(range).map(([field, value]): Query[number] => [
        `number_range_attributes[${position}][${field}]`,
        value,
      ]),
    ),
    ...optionalParameter('event_date', options.eventDate),
    ...optionalParameter('event_date_from', options.eventDateFrom),
    ...optionalParameter('event_date_to', options.eventDateTo),
    ...textParameters(options),
    ...optionalParameter('distance', options.limitByDistance ? maxDistanceToShowInMapInMeters : null),
    ...optionalParameter('group_distances', options.groupDistances),
  ]);

// App, device and notifications

export const minimumVersionsURL = `${BASE_URL}system/client_apps/${settings.APP_CLIENT_ID}/min_version`;
export const appLoginURL = `${BASE_URL}system/clients/oauth`;
export const translationsURL = `${BASE_URL}system/client_apps/${settings.APP_CLIENT_ID}/translation`;
export const devicesURL = `${BASE_URL}system/devices`;
export const notificationsURL = `${BASE_URL}system/push_web_notifications/account`;
export const deviceNotificationsURL = `${BASE_URL}system/push_web_notifications/devices`;

// Web pages

export const webItemsURL = settings.BASE_WEB_URL;
export const aboutURL = settings.ABOUT_URL;
export const newsURL = settings.NEWS_URL;
export const dashboardURL = settings.DASHBOARD_URL;

// Third-party services, called without the API client

export const yangoTaxiInfoURL = (
  fromLongitude: number,
  fromLatitude: number,
  toLongitude: number,
  toLatitude: number,
  language: string,
) =>
  withQuery(`${settings.YANGO_API_URL}/taxi_info`, [
    ['clid', settings.YANGO_CLIENT_ID],
    ['apikey', settings.YANGO_API_KEY],
    ['rll', `${fromLongitude},${fromLatitude}~${toLongitude},${toLatitude}`],
    ['class', 'econom'],
    ['lang', language],
  ]);

/** This link opens the ride-hailing app, or its store page when it isn't installed. */
export const yangoAppStoreURL = (
  fromLongitude: number,
  fromLatitude: number,
  toLongitude: number,
  toLatitude: number,
) =>
  `https://${settings.YANGO_APP_CODE}.${settings.YANGO_APP_LINK_DOMAIN}/route?&` +
  [
    `appmetrica_tracking_id=${settings.YANGO_APPMETRICA_TRACKING_ID}`,
    `start-lat=${fromLatitude}`,
    `start-lon=${fromLongitude}`,
    `end-lat=${toLatitude}`,
    `end-lon=${toLongitude}`,
    `ref=${settings.YANGO_APP_NAME_REF}`,
  ].join('&');

/**
 * Latitude comes first in this `address`, whereas the `rll` of the taxi request starts with the
 * longitude.
 */
export const googleMapGeocodingURL = (latitude: number, longitude: number) =>
  withQuery(`${settings.GOOGLE_MAPS_URL}maps/api/geocode/json`, [
    ['address', `${latitude},${longitude}`],
    ['key', settings.GOOGLE_MAPS_API_KEY],
  ]);
