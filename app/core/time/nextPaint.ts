import { waitDelay } from './waitDelay';

/** In milliseconds. */
const LONGEST_WAIT = 250;

const painted = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** Resolves once what has just rendered is on screen. A hidden browser tab paints nothing, so the wait has a limit. */
export const nextPaint = () => Promise.race([painted(), waitDelay(LONGEST_WAIT)]);
