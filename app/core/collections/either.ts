/**
 * Falls back only on null or undefined, and keeps 0, false and ''.
 */
export const either = <Value, Fallback>(value: Value, fallback: Fallback) => value ?? fallback;
