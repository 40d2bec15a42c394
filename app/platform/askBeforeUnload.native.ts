/**
 * Ignores `isNeeded` and returns a cleanup function that does nothing, so callers work alike on
 * every platform.
 */
export const askBeforeUnload = () => () => undefined;
