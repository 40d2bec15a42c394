import type { DeviceRegistrar } from '@/core/devices/DeviceRegistrar';
import { trackPushNotificationIOpened } from '@/core/reporting/analytics';
import { settings } from '@/core/settings';
import type { Dispatch } from '@/core/store/actions';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { type OpenedNotification, type Push, push } from '@/platform/push';
import { NavigationService } from '@/screen/navigation/NavigationService';

import { conversationParams } from '../inbox/conversationParams';
import { fetchNotifications } from '../inbox/notificationsActions';
import { NEW_MESSAGE } from '../inbox/notificationTypes';

type Store = { dispatch: Dispatch; getState(): CurrentUserState };

/** Refreshes the in-app list when a push arrives, and navigates to the subject of an opened one. */
export class PushNotificationsService {
  static sharedInstance?: PushNotificationsService;

  static initiSharedInstance(
    store: Store,
    provider: Push = push,
    navigation: Pick<typeof NavigationService, 'navigate'> = NavigationService,
  ) {
    this.sharedInstance?.stop();
    this.sharedInstance = new PushNotificationsService(store, provider, navigation);
    this.sharedInstance.start();
    return this.sharedInstance;
  }

  appWasOpenedFromPushNotification = false;

  private lastNotification: OpenedNotification | null = null;
  /** Opened notifications are held until the launch ends, or they would bypass the age gate. */
  private isStartOver = false;
  private stopListening?: () => void;
  private stopUpdatingDevice?: () => void;

  private constructor(
    private readonly store: Store,
    private readonly provider: Push,
    private readonly navigation: Pick<typeof NavigationService, 'navigate'>,
  ) {}

  private start() {
    this.provider.start(settings.ONE_SIGNAL_APP_ID);
    this.stopListening = this.provider.subscribe({
      onReceived: () => void this.store.dispatch(fetchNotifications()),
      onOpened: (notification) => this.open(notification),
    });
  }

  stop() {
    this.stopListening?.();
    this.stopUpdatingDevice?.();
  }

  /** The push service addresses this device by this id. */
  async getCurrentPlayerID(): Promise<string | undefined> {
    return (await this.provider.getPlayerId()) ?? undefined;
  }

  startUpdatingDeviceOnSubscriptionChange(registrar: Pick<DeviceRegistrar, 'updateOrCreate'>) {
    this.stopUpdatingDevice?.();
    this.stopUpdatingDevice = this.provider.subscribe({
      // The registrar reports its failures.
      onPlayerIdChange: (playerID) => void registrar.updateOrCreate(playerID).catch(() => undefined),
    });
  }

  private open(notification: OpenedNotification) {
    void trackPushNotificationIOpened(notification.title, notification.additionalData);
    if (!notification.isAppInFocus) this.appWasOpenedFromPushNotification = true;
    this.lastNotification = notification;
    if (this.isStartOver) this.processNotificationOpened();
  }

  /**
   * For the end of every start, whatever opened the app: notifications only wait before the first call, and are
   * followed at once after it.
   */
  processNotificationOpened() {
    this.isStartOver = true;
    const notification = this.lastNotification;
    if (!notification) return;
    this.lastNotification = null;

    const { notification_type, item_id, ...sender } = notification.additionalData ?? {};
    const chatId = Number(item_id);
    if (notification_type === NEW_MESSAGE && chatId > 0 && this.store.getState().currentUser) {
      this.navigation.navigate('chatConversation', conversationParams(chatId, sender));
    } else {
      this.navigation.navigate('notificationsTab');
    }
  }
}
