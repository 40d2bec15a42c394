export type PushNotification = {
  title: string;
  /** The sender's payload is outside input. */
  additionalData?: Record<string, unknown>;
};

export type OpenedNotification = PushNotification & {
  /** This is true when the notification arrived while the app was in the foreground. */
  isAppInFocus: boolean;
};

export type PushListeners = {
  /** This is called only in the foreground. The system displays the notification either way. */
  onReceived?: (notification: PushNotification) => void;
  /** The notification that launched the app is delivered too, to the first listener. */
  onOpened?: (notification: OpenedNotification) => void;
  onPlayerIdChange?: (playerId: string) => void;
};

export type Push = {
  /** Requests the notification permission. Without an app id the SDK isn't loaded and nothing arrives. */
  start(appId: string): void;
  /** Resolves to the id that the push service knows this device by, or to null while it has none. */
  getPlayerId(): Promise<string | null>;
  /** Opts this device in to or out of push notifications. */
  setEnabled(isEnabled: boolean): void;
  /** Call this after `start`. Returns an unsubscribe function. */
  subscribe(listeners: PushListeners): () => void;
};

export declare const push: Push;
