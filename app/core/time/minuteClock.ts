import { appState } from '@/platform/appState';

const MINUTE = 60_000;
/** In milliseconds. A place that closes at two is still open in the first second after two. */
const GRACE = 1000;

const sinceMinutesBegan = () => Date.now() - GRACE;

/** Counts the minutes since the epoch. */
export const currentMinute = () => Math.floor(sinceMinutesBegan() / MINUTE);

const listeners = new Set<() => void>();

/** All listeners share one timer. Timers stand still in the background, so a return to the app counts as a minute. */
const startTicking = () => {
  let timer: ReturnType<typeof setTimeout>;
  const waitForNextMinute = () => {
    clearTimeout(timer);
    timer = setTimeout(tick, MINUTE - (sinceMinutesBegan() % MINUTE));
  };
  const tick = () => {
    waitForNextMinute();
    for (const listener of listeners) listener();
  };
  waitForNextMinute();
  const unsubscribe = appState.subscribe((status) => status === 'active' && tick());
  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
};

let stopTicking: (() => void) | undefined;

/** Calls back as each minute begins and when the app returns to the foreground. Returns an unsubscribe function. */
export const onMinute = (listener: () => void) => {
  listeners.add(listener);
  stopTicking ??= startTicking();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopTicking?.();
    stopTicking = undefined;
  };
};
