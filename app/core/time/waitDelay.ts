/**
 * Resolves without a value once the given number of milliseconds has passed.
 */
export const waitDelay = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
