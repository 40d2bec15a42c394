/*
 * Runs the notification service against a fake push provider that keeps its listeners in a set, so
 * that a test can raise provider events by hand. setUp builds a new service with mocked dispatch
 * and navigate, and tell passes one event to whoever is subscribed at that moment. The tests then
 * look at the mocks to see when an opened notification is followed, where it leads, and what is
 * left after a stop.
 */
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import type { OpenedNotification, Push, PushListeners } from '@/platform/push';

import { PushNotificationsService } from './PushNotificationsService';

const message = { notification_type: 'message_sended', item_id: 42, fullName: 'Ada Martin', userId: '7' };

const notification = (additionalData?: OpenedNotification['additionalData'], isAppInFocus = false) => ({
  title: 'News',
  additionalData,
  isAppInFocus,
});

const setUp = ({ isSignedIn = true } = {}) => {
  const listening = new Set<PushListeners>();
  const provider: Push = {
    start: jest.fn(),
    getPlayerId: async () => null,
    setEnabled: jest.fn(),
    // The set holds the listener objects themselves, so each returned function removes just the
    // subscription it came from.
    subscribe(listeners) {
      listening.add(listeners);
      return () => void listening.delete(listeners);
    },
  };
  const dispatch = jest.fn();
  const navigate = jest.fn();
  const navigation = { navigate };
  const getState = () => ({ currentUser: isSignedIn ? { id: '1' } : null }) as CurrentUserState;
  // This also stops the instance of the test before and starts the new one, so one subscription
  // exists when setUp returns.
  const service = PushNotificationsService.initiSharedInstance({ dispatch, getState }, provider, navigation);
  // The service subscribes with separate listener objects for different events. The optional call
  // passes over those that have no handler for this one.
  const tell = <Event extends keyof PushListeners>(
    event: Event,
    ...[value]: Parameters<NonNullable<PushListeners[Event]>>
  ) =>
    listening.forEach((listeners) => (listeners[event] as ((value: unknown) => void) | undefined)?.(value));
  return { service, provider, dispatch, navigate, tell, listening };
};

test('keeps an opened notification until the start lets it through, and follows later ones at once', () => {
  const { service, navigate, tell } = setUp();
  tell('onOpened', notification(message));
  expect(service.appWasOpenedFromPushNotification).toBe(true);
  expect(navigate).not.toHaveBeenCalled();

  service.processNotificationOpened();
  // The first call has taken the notification out, so this one finds nothing to follow.
  service.processNotificationOpened();
  expect(navigate).toHaveBeenCalledTimes(1);

  tell('onOpened', notification());
  expect(navigate).toHaveBeenCalledTimes(2);
});

const conversation = { fullName: 'Ada Martin', userId: '7', fromProfile: true, chatId: 42 };

// The chat id goes through Number: '42' becomes 42 and opens the chat, while 'latest' becomes NaN,
// which is not above 0, and leads to the tab.
test.each<[string, OpenedNotification['additionalData'], Parameters<typeof setUp>[0], unknown[]]>([
  ['a message', message, {}, ['chatConversation', conversation]],
  [
    'a message with ids of the wrong type',
    { ...message, item_id: '42', userId: 7 },
    {},
    ['chatConversation', conversation],
  ],
  ['a message while signed out', message, { isSignedIn: false }, ['notificationsTab']],
  ['a message of no chat', { ...message, item_id: 'latest' }, {}, ['notificationsTab']],
  ['anything else', { notification_type: 'status_change', item_id: 42 }, {}, ['notificationsTab']],
  ['nothing', undefined, {}, ['notificationsTab']],
])('leads from %s to its screen', (_, additionalData, app, target) => {
  const { service, navigate, tell } = setUp(app);
  // With nothing waiting, this only ends the start, so the notification below is followed as soon
  // as it is opened.
  service.processNotificationOpened();
  tell('onOpened', notification(additionalData, true));
  expect(service.appWasOpenedFromPushNotification).toBe(false);
  expect(navigate.mock.calls).toEqual([target]);
});

test('renews the list with each notification, and the device with each new player id, until it is stopped', () => {
  const { service, dispatch, tell, listening } = setUp();
  const updateOrCreate = jest.fn().mockRejectedValue(new Error('offline'));
  service.startUpdatingDeviceOnSubscriptionChange({ updateOrCreate });
  // The start may run again.
  service.startUpdatingDeviceOnSubscriptionChange({ updateOrCreate });
  // Had the second start left the first subscription in place, the new player id would reach
  // updateOrCreate twice.
  tell('onReceived', notification());
  tell('onPlayerIdChange', 'player');
  expect(dispatch).toHaveBeenCalledTimes(1);
  expect(updateOrCreate.mock.calls).toEqual([['player']]);

  service.stop();
  expect(listening.size).toBe(0);
});
