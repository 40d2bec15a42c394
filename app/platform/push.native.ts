import type {
  NotificationClickEvent,
  NotificationWillDisplayEvent,
  OneSignal as OneSignalNamespace,
  OSNotification,
  PushSubscriptionChangedState,
} from 'react-native-onesignal';

import type { Push, PushNotification } from './push';

let service: Promise<typeof OneSignalNamespace> | undefined;

/** Errors are ignored: a phone without its platform's push services simply gets no notifications. */
const withService = (call: (service: typeof OneSignalNamespace) => void) => {
  service?.then(call).catch(() => undefined);
};

/** The SDK doesn't say whether a tapped notification arrived in the foreground, so those ids are recorded here. */
const receivedInFocus = new Set<string>();

const toNotification = ({ title, additionalData }: OSNotification): PushNotification => ({
  title: title ?? '',
  additionalData: additionalData ? { ...additionalData } : undefined,
});

export const push: Push = {
  start(appId) {
    if (!appId || service) return;
    service = import('react-native-onesignal').then(({ OneSignal }) => {
      OneSignal.initialize(appId);
      OneSignal.Notifications.requestPermission(false).catch(() => false);
      return OneSignal;
    });
    withService(() => undefined);
  },

  async getPlayerId() {
    try {
      return (await (await service)?.User.pushSubscription.getIdAsync()) ?? null;
    } catch {
      return null;
    }
  },

  setEnabled: (isEnabled) =>
    withService(async ({ Notifications, User: { pushSubscription } }) => {
      if (!isEnabled) pushSubscription.optOut();
      // Opting in without the permission would make iOS send the user to the settings on every launch.
      else if (await Notifications.getPermissionAsync()) pushSubscription.optIn();
    }),

  subscribe({ onReceived, onOpened, onPlayerIdChange }) {
    let isStopped = false;
    const onDisplay = (event: NotificationWillDisplayEvent) => {
      const notification = event.getNotification();
      receivedInFocus.add(notification.notificationId);
      onReceived?.(toNotification(notification));
    };
    const onClick = ({ notification }: NotificationClickEvent) =>
      onOpened?.({
        ...toNotification(notification),
        isAppInFocus: receivedInFocus.has(notification.notificationId),
      });
    const onChange = ({ current }: PushSubscriptionChangedState) => {
      if (current.id) onPlayerIdChange?.(current.id);
    };

    withService(({ Notifications, User }) => {
      if (isStopped) return;
      if (onReceived) Notifications.addEventListener('foregroundWillDisplay', onDisplay);
      if (onOpened) Notifications.addEventListener('click', onClick);
      if (onPlayerIdChange) User.pushSubscription.addEventListener('change', onChange);
    });
    return () => {
      isStopped = true;
      withService(({ Notifications, User }) => {
        Notifications.removeEventListener('foregroundWillDisplay', onDisplay);
        Notifications.removeEventListener('click', onClick);
        User.pushSubscription.removeEventListener('change', onChange);
      });
    };
  },
};
