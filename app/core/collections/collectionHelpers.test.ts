/*
 * Checks that the helpers return the very same collection when nothing changes. `toBe` asserts
 * that identity, which memoised selectors depend on, while `toEqual` only compares content.
 */
import { List, Map, OrderedMap } from 'immutable';

import { deepUpdate, deleteElement, trustySet, unshiftElement } from './collectionHelpers';

/**
 * Each call builds new nested objects, so two bets are equal by value but not by reference.
 */
const bet = () => ({
  id: 7,
  score: [2, 1],
  at: new Date(0),
  tags: List([{ id: 1 }]),
  votes: Map({ home: { count: 3 } }),
});

test('keeps the same map when an equal value is set', () => {
  const bets = Map<string, object>({ 7: bet() });
  expect(trustySet(bets, '7', bet())).toBe(bets);
  // An undefined field counts as missing, whereas the null in the table below counts as a
  // difference.
  expect(trustySet(bets, '7', { ...bet(), points: undefined })).toBe(bets);
});

test.each([
  ['a member', { ...bet(), score: [2, 2] }],
  ['a further member', { ...bet(), points: null }],
  ['a missing member', { ...bet(), votes: undefined }],
  ['a member of a list', { ...bet(), tags: List([{ id: 2 }]) }],
  ['a member of a map', { ...bet(), votes: Map({ home: { count: 4 } }) }],
  ['the order of a map', { ...bet(), votes: OrderedMap({ home: { count: 3 } }) }],
])('sets a value that differs in %s', (_difference, changed) => {
  expect(trustySet(Map<string, unknown>({ 7: bet() }), '7', changed).get('7')).toBe(changed);
});

test('sets a missing key, even to undefined', () => {
  // `get` would return undefined for a missing key too, so only `has` shows that the key was set.
  expect(trustySet(Map<string, undefined>(), 'key', undefined).has('key')).toBe(true);
});

test('updates a nested map and preserves the identity of unchanged levels', () => {
  const increase = (count: number) => count + 1;
  // Neither level exists yet, so the updater receives the fallback 0 and returns 1.
  const first = deepUpdate(Map<number, Map<string, number>>(), [3, 'goals'], increase, 0);
  expect(first.toJS()).toEqual({ 3: { goals: 1 } });

  const second = deepUpdate(first, [4, 'goals'], increase, 0);
  expect(second.get(3)).toBe(first.get(3));
  // The stored count is 1 already, so neither level is replaced.
  expect(deepUpdate(second, [3, 'goals'], () => 1)).toBe(second);
});

test('prepends an element once, and removes the first occurrence', () => {
  const list = List([1, 2, 1]);
  expect(unshiftElement(list, 3)).toEqual(List([3, 1, 2, 1]));
  expect(unshiftElement(list, 2)).toBe(list);
  expect(deleteElement(list, 1)).toEqual(List([2, 1]));
  expect(deleteElement(list, 3)).toBe(list);
});
