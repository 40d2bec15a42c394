/*
 * Sends usage events about items and opened notifications to the platform's analytics. Item events
 * share one path, which drops absent values and adds the production flag. Notifications take
 * another, because their payload comes from outside and is first reduced to known parameters.
 */
import { usageAnalytics } from '@/platform/usageAnalytics';

import { isProductionFirebaseEvent } from '../edition/appConfig';
import { analyticsTypeOf, kindOfItemType } from '../itemKinds';

type Parameters = Record<string, string | number | boolean | null | undefined>;

/** Places and events both fit this type. */
type TrackedItem = { paramsForAnalytics: Parameters };

/**
 * The loose comparison drops null and undefined, but keeps 0, false and empty strings.
 */
const withoutAbsentValues = (parameters: Parameters) =>
  Object.fromEntries(Object.entries(parameters).filter(([, value]) => value != null));

/**
 * The flag comes after the spread, so an item's own `is_production` can't replace it. Callers
 * don't wait for the event to be sent.
 */
export const trackItemEvent = (eventName: string, { paramsForAnalytics }: TrackedItem) =>
  void usageAnalytics.logEvent(eventName, {
    ...withoutAbsentValues(paramsForAnalytics),
    is_production: isProductionFirebaseEvent,
  });

export const trackItemView = (item: TrackedItem) => trackItemEvent('ITEM_VIEW', item);
export const trackItemShared = (item: TrackedItem) => trackItemEvent('USER_SHARE_ITEM', item);
export const trackItemAddedToFavorites = (item: TrackedItem) => trackItemEvent('ADD_TO_FAVORITES', item);
export const trackItemNotificationClicked = (item: TrackedItem) => trackItemEvent('NOTIFICATION_CLICK', item);
export const trackItemDirectionsView = (item: TrackedItem) => trackItemEvent('DIRECTION_VIEW', item);
export const trackItemYangoButtonClick = (item: TrackedItem) => trackItemEvent('YANGO_BTN_CLICK', item);

const OPTIONAL_PARAMETERS = [
  'item_owner_id',
  'item_district',
  'sub_category_id',
  'sub_category_name',
  'primary_category_id',
  'primary_category_name',
];

/** `payload` is outside input, of which analytics takes only plain values. Resolves once analytics has accepted the event. */
export const trackPushNotificationIOpened = (title: string, payload: Record<string, unknown> = {}) => {
  // `typeof null` is also `object`, so nulls go the same way as nested objects and arrays.
  const additionalData = Object.fromEntries(
    Object.entries(payload).filter(([, value]) => typeof value !== 'object'),
  ) as Parameters;
  const { item_id, item_slug, item_name, item_type } = additionalData;
  const kind = kindOfItemType(item_type);
  // This tests for truthiness, so an optional parameter that is empty or 0 is left out as well.
  const given = OPTIONAL_PARAMETERS.filter((name) => additionalData[name]);
  const item = {
    item_id,
    item_slug,
    item_name,
    item_type: kind ? analyticsTypeOf(kind) : item_type,
    ...Object.fromEntries(given.map((name) => [name, additionalData[name]])),
  };
  // Spreading a missing, empty or zero `item_id` adds nothing, so such a notification is logged
  // with its title alone.
  return usageAnalytics.logEvent('PUSH_NOTIFICATION_OPEN', {
    notification_title: title,
    ...(item_id && withoutAbsentValues(item)),
  });
};
