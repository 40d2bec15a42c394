import { waitAtMost } from './waitAtMost';

/** In milliseconds. */
const LONGEST_WAIT = 250;

const painted = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** Resolves once what has just rendered is on screen. A hidden browser tab paints nothing, so the wait has a limit. */
export const nextPaint = () => waitAtMost(LONGEST_WAIT, painted());
