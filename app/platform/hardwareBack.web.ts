import type { HardwareBack, Screens } from './hardwareBack';
import { keepHistoryEntries } from './historyEntries';

const handlers: (() => boolean)[] = [];
const forwardListeners = new Set<(url: string) => void>();
let screens: Screens | undefined;

const askHandlers = () => [...handlers].reverse().some((handler) => handler());

const listen = () => {
  // An open dialog handles Escape itself and stops the key's release before it reaches the window.
  window.addEventListener('keyup', ({ key }) => {
    if (key === 'Escape') askHandlers();
  });
  return keepHistoryEntries({
    getWanted: () => ({ depth: (screens?.depth ?? 0) + handlers.length, path: screens?.path }),
    onBack() {
      if (!askHandlers()) screens?.goBack();
    },
    onForward: () => forwardListeners.forEach((listener) => listener(window.location.href)),
  });
};

let requestSync: (() => void) | undefined;

/** Listening starts with the first use, because action creators import this module and must do no work when loaded. */
const syncHistory = () => (requestSync ??= listen())();

export const hardwareBack: HardwareBack = {
  subscribe(handler) {
    // The wrapper lets the same handler subscribe twice.
    const subscriber = () => handler();
    handlers.push(subscriber);
    syncHistory();
    return () => {
      const index = handlers.indexOf(subscriber);
      if (index >= 0) handlers.splice(index, 1);
      syncHistory();
    };
  },
  setScreens(openScreens) {
    screens = openScreens;
    syncHistory();
  },
  subscribeToForward(listener) {
    forwardListeners.add(listener);
    return () => void forwardListeners.delete(listener);
  },
};
