import { waitDelay } from '@/core/time/waitDelay';

/** In milliseconds. A hidden browser tab shows nothing, and its state must be restored all the same. */
const LONGEST_WAIT = 250;

let resolveShown = () => {};
const shown = new Promise<void>((resolve) => {
  resolveShown = resolve;
});

/** Resolves once the user sees a screen. What that screen doesn't need can wait for this. */
export const firstScreenShown = () => Promise.race([shown, waitDelay(LONGEST_WAIT)]);

/** Call this once the first screen has rendered. It is painted between the animation frame and the timeout. */
export const onFirstScreenRendered = () => void requestAnimationFrame(() => setTimeout(resolveShown));
