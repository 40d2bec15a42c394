/*
 * Replaces the platform's `logEvent` with a spy and checks which parameters reach it, for an item
 * and for an opened notification.
 */
import { usageAnalytics } from '@/platform/usageAnalytics';

import { trackItemView, trackPushNotificationIOpened } from './analytics';

const logEvent = jest.spyOn(usageAnalytics, 'logEvent').mockResolvedValue();

test('tracks an item with all of its defined parameters', () => {
  // Only the null is dropped: an empty district is still a value here, unlike in a notification.
  trackItemView({ paramsForAnalytics: { item_id: 5, item_district: '', sub_category_id: null } });
  expect(logEvent).toHaveBeenCalledWith('ITEM_VIEW', {
    item_id: 5,
    item_district: '',
    is_production: undefined,
  });
});

// Without an `item_id` just the title is sent. The type `events` is translated to `EVENT`, while
// `chat` has no item kind and passes unchanged.
test.each([
  [{ item_slug: 'x' }, {}],
  [
    { item_id: 5, item_slug: 'x', item_name: 'X', item_type: 'events', item_district: '', thumb_url: 'u' },
    { item_id: 5, item_slug: 'x', item_name: 'X', item_type: 'EVENT' },
  ],
  [
    { item_id: 5, item_type: 'chat', item_owner_id: 2 },
    { item_id: 5, item_type: 'chat', item_owner_id: 2 },
  ],
])('tracks an opened notification with %j', async (additionalData, parameters) => {
  await trackPushNotificationIOpened('Hello', additionalData);
  expect(logEvent).toHaveBeenLastCalledWith('PUSH_NOTIFICATION_OPEN', {
    notification_title: 'Hello',
    ...parameters,
  });
});
