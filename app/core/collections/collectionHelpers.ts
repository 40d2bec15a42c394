import { type List, Map } from 'immutable';

import { isDeepEqual } from './isDeepEqual';

/** Lists are refetched often and rarely change. Keeping an equal value avoids rebuilding models and re-rendering. */
export const keepIfEqual = <Value>(current: Value, next: Value) =>
  isDeepEqual(current, next) ? current : next;

/**
 * Sets a key, but returns the same map when the value is deeply equal already, so memoised selectors don't
 * recompute.
 */
export const trustySet = <Key, Value>(map: Map<Key, Value>, key: Key, value: Value): Map<Key, Value> =>
  map.has(key) && isDeepEqual(map.get(key), value) ? map : map.set(key, value);

/**
 * Updates a value in a map of maps. Unchanged levels keep their identity. The updater receives `absent` when there
 * is no value yet.
 */
export const deepUpdate = <OuterKey, InnerKey, Value, Absent = undefined>(
  map: Map<OuterKey, Map<InnerKey, Value>>,
  [outerKey, innerKey]: readonly [OuterKey, InnerKey],
  updater: (value: Value | Absent) => Value,
  absent?: Absent,
): Map<OuterKey, Map<InnerKey, Value>> => {
  const inner = map.get(outerKey) ?? Map<InnerKey, Value>();
  return trustySet(map, outerKey, trustySet(inner, innerKey, updater(inner.get(innerKey, absent as Absent))));
};

/** Prepends an element, unless the list already contains it. */
export const unshiftElement = <Element>(list: List<Element>, element: Element): List<Element> =>
  list.includes(element) ? list : list.unshift(element);

/** Removes the first occurrence of an element. */
export const deleteElement = <Element>(list: List<Element>, element: Element): List<Element> => {
  const index = list.indexOf(element);
  return index < 0 ? list : list.delete(index);
};
