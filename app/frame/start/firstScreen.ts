import { waitDelay } from '@/core/time/waitDelay';

/** In milliseconds. A hidden browser tab shows nothing, and its state must be restored all the same. */
const LONGEST_WAIT = 250;

let resolveShown = () => {};
const shown = new Promise<void>((resolve) => {
  resolveShown = resolve;
});

/** Resolves once the user sees a screen. What that screen doesn't need can wait for this. */
export const firstScreenShown = () => Promise.race([shown, waitDelay(LONGEST_WAIT)]);

/** The first screen calls this once it has rendered. The device then shows it before the timeout ends. */
export const onFirstScreenRendered = () => void requestAnimationFrame(() => setTimeout(resolveShown));
