import type { HardwareBack, Screens } from './hardwareBack';
import { keepHistoryEntries } from './historyEntries';

const handlers: (() => boolean)[] = [];
const forwardListeners = new Set<(url: string) => void>();
let screens: Screens | undefined;

const askHandlers = () => [...handlers].reverse().some((handler) => handler());

const syncHistory = keepHistoryEntries({
  getWanted: () => ({ depth: (screens?.depth ?? 0) + handlers.length, path: screens?.path }),
  onBack() {
    if (!askHandlers()) screens?.goBack();
  },
  onForward: () => forwardListeners.forEach((listener) => listener(window.location.href)),
});

// An open dialog handles Escape itself and stops the key's release before it reaches the window.
window.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') askHandlers();
});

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
