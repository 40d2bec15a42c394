/** In milliseconds. Each dot hops once per loop. */
export const LOOP_DURATION = 1200;
/** A dot rises for this fraction of the loop, and falls for as long. */
export const HOP_RISE = 0.2;
export const HOP_HEIGHT = 5;
