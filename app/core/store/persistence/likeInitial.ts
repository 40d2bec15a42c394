import { isOfKind, isPlain } from './isLike';

/**
 * Makes a stored value fit the type that its slice has today. A plain record gets the fields that have been added
 * since it was stored. Returns undefined for a value of another type, so that the slice starts anew.
 */
export const likeInitial = (value: unknown, initial: unknown): unknown => {
  // Such a slice may hold anything, and says so in its type.
  if (initial === null || initial === undefined) return value;
  if (!isOfKind(value, initial)) return undefined;
  if (typeof value !== 'object' || !isPlain(initial)) return value;
  const isComplete = Object.keys(initial).every((field) => field in (value as object));
  return isComplete ? value : { ...initial, ...value };
};
