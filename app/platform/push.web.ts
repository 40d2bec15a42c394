import type { OpenedNotification, Push, PushNotification } from './push';

let isEnabled = true;

/**
 * Browsers receive no push notifications. Tests simulate them with the window events "push-received", "push-opened"
 * and "push-player-id", which carry their value as `detail`. "push-listening" fires on each subscription, so that a
 * test can deliver the notification that launched the app.
 */
export const push: Push = {
  start: () => undefined,
  getPlayerId: async () => null,
  setEnabled(value) {
    isEnabled = value;
  },
  subscribe({ onReceived, onOpened, onPlayerIdChange }) {
    const listeners: Record<string, (event: Event) => void> = {
      'push-received': (event) => {
        if (isEnabled) onReceived?.((event as CustomEvent<PushNotification>).detail);
      },
      'push-opened': (event) => onOpened?.((event as CustomEvent<OpenedNotification>).detail),
      'push-player-id': (event) => onPlayerIdChange?.((event as CustomEvent<string>).detail),
    };
    const entries = Object.entries(listeners);
    entries.forEach(([name, listener]) => window.addEventListener(name, listener));
    window.dispatchEvent(new Event('push-listening'));
    return () => entries.forEach(([name, listener]) => window.removeEventListener(name, listener));
  },
};
