import type { HardwareBack } from './hardwareBack';

const handlers: (() => boolean)[] = [];

// This listens for keyup on the window, so that an open dialog can stop the event first.
const onKeyUp = (event: KeyboardEvent) => {
  if (event.key === 'Escape') [...handlers].reverse().some((handler) => handler());
};

/** The Escape key acts as Android's back button. */
export const hardwareBack: HardwareBack = {
  subscribe(handler) {
    // The wrapper lets the same handler subscribe twice.
    const subscriber = () => handler();
    if (handlers.push(subscriber) === 1) window.addEventListener('keyup', onKeyUp);
    return () => {
      const index = handlers.indexOf(subscriber);
      if (index >= 0) handlers.splice(index, 1);
      if (handlers.length === 0) window.removeEventListener('keyup', onKeyUp);
    };
  },
};
