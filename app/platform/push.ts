export type PushNotification = {
  title: string;
  /** What the sender added: outside input. */
  additionalData?: Record<string, unknown>;
};

export type OpenedNotification = PushNotification & {
  /** The person was using the app when it came. */
  isAppInFocus: boolean;
};

export type PushListeners = {
  /** While the app is open; the system shows the notification in any case. */
  onReceived?: (notification: PushNotification) => void;
  /** Also for the one that started the app: it waits for its first listener. */
  onOpened?: (notification: OpenedNotification) => void;
  onPlayerIdChange?: (playerId: string) => void;
};

export type Push = {
  /** Asks for the permission to notify. Without an app id nothing is loaded and nothing ever comes. */
  start(appId: string): void;
  /** The id under which this device gets its notifications; null while it has none. */
  getPlayerId(): Promise<string | null>;
  /** Whether this device wants notifications. */
  setEnabled(isEnabled: boolean): void;
  /** After `start`. Returns the way to stop. */
  subscribe(listeners: PushListeners): () => void;
};

export declare const push: Push;
