import type { HardwareBack } from './hardwareBack';

const handlers: (() => boolean)[] = [];

// On the release of the key and at the very top, so that an open dialog, which stops it, comes first.
const onKeyUp = (event: KeyboardEvent) => {
  if (event.key === 'Escape') [...handlers].reverse().some((handler) => handler());
};

/** The Escape key closes what the back button closes on Android. */
export const hardwareBack: HardwareBack = {
  subscribe(handler) {
    // A function of its own, so that the same handler can subscribe twice.
    const subscriber = () => handler();
    if (handlers.push(subscriber) === 1) window.addEventListener('keyup', onKeyUp);
    return () => {
      const index = handlers.indexOf(subscriber);
      if (index >= 0) handlers.splice(index, 1);
      if (handlers.length === 0) window.removeEventListener('keyup', onKeyUp);
    };
  },
};
