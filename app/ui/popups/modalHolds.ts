import { useSyncExternalStore } from 'react';

let holds = 0;
const listeners = new Set<() => void>();

const changeHolds = (change: number) => {
  holds += change;
  listeners.forEach((listener) => listener());
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** No modal opens until the returned function has been called. Those that are open stay so. */
export const holdModals = () => {
  changeHolds(1);
  return () => changeHolds(-1);
};

export const useAreModalsHeld = () => useSyncExternalStore(subscribe, () => holds > 0);
