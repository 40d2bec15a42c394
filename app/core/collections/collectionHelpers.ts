import { type List, Map } from 'immutable';

import { isDeepEqual } from './isDeepEqual';

/**
 * Sets a key, but gives back the very same map when its value is equal already. What is derived from the map then
 * stays as it is, too.
 */
export const trustySet = <Key, Value>(map: Map<Key, Value>, key: Key, value: Value): Map<Key, Value> =>
  map.has(key) && isDeepEqual(map.get(key), value) ? map : map.set(key, value);

/**
 * Updates the value under two keys of a map of maps. Each level that doesn't change stays the same map.
 * The updater gets `absent` where there is no value yet.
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

/** Puts an element at the front, unless the list holds it already. */
export const unshiftElement = <Element>(list: List<Element>, element: Element): List<Element> =>
  list.includes(element) ? list : list.unshift(element);

/** Takes out the first occurrence of an element. */
export const deleteElement = <Element>(list: List<Element>, element: Element): List<Element> => {
  const index = list.indexOf(element);
  return index < 0 ? list : list.delete(index);
};
