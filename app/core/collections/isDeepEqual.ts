import { is, isList, isMap, isOrderedMap } from 'immutable';

const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Works like Immutable's `is`, but also compares plain objects, arrays and sets by value, even inside collections. */
export const isDeepEqual = (a: unknown, b: unknown): boolean => {
  if (is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b))
    return a.length === b.length && a.every((value, index) => isDeepEqual(value, b[index]));
  if (a instanceof Set && b instanceof Set) return a.size === b.size && [...a].every((entry) => b.has(entry));
  if (isPlainRecord(a) && isPlainRecord(b)) {
    // A field that is undefined equals a missing one, because a record loses it on its way through storage.
    return (
      Object.keys(a).every((key) => isDeepEqual(a[key], Object.hasOwn(b, key) ? b[key] : undefined)) &&
      Object.keys(b).every((key) => Object.hasOwn(a, key) || b[key] === undefined)
    );
  }
  if (isList(a) && isList(b)) return isDeepEqual(a.toArray(), b.toArray());
  if (isOrderedMap(a) || isOrderedMap(b))
    return isOrderedMap(a) && isOrderedMap(b) && isDeepEqual([...a], [...b]);
  if (isMap(a) && isMap(b))
    return a.size === b.size && a.every((value, key) => b.has(key) && isDeepEqual(value, b.get(key)));
  return false;
};
