import { createSelector } from 'reselect';

import { compareAsc } from '@/core/collections/comparators';
import type { Coordinates } from '@/core/distance/Coordinates';

import type { ItemPropType } from '../items/ItemFactory';

type Items = readonly ItemPropType[];
type SortKeys = (item: ItemPropType) => readonly number[];

/** By the first key, then by the next. The smallest comes first, and what is equal keeps its order. */
export const sortedByKeys = (items: Items, keysOf: SortKeys) => {
  const entries = items.map((item) => ({ item, keys: keysOf(item) }));
  entries.sort((a, b) => {
    const difference = a.keys.findIndex((key, index) => key !== b.keys[index]);
    return difference === -1 ? 0 : compareAsc(a.keys[difference], b.keys[difference]);
  });
  return entries.map(({ item }) => item);
};

/** What has no place on the map is farther than everything else. */
export const distanceKey = ({ distance }: ItemPropType) => distance ?? Infinity;

/** The best first: featured items by their rank, then by what the user thinks of them. */
export const qualityKeys: SortKeys = ({ featured, featuredRating, userRate }) => [
  featured ? -(featuredRating ?? 0) : 0,
  -(userRate ?? 0),
];

export const inListOrder = (items: Items, point: Coordinates) =>
  sortedByKeys(
    items.map((item) => item.seenFrom(point)),
    (item) => [item.distanceRangeIndex, ...qualityKeys(item), distanceKey(item)],
  );

export const inMapOrder = (items: Items, point: Coordinates) =>
  sortedByKeys(
    items.map((item) => item.seenFrom(point)),
    (item) => [distanceKey(item), ...qualityKeys(item)],
  );

const makeSortedItemsSelector = (sort: typeof inListOrder) =>
  createSelector(
    [
      ({ itemsStore }: { itemsStore: { items: Items } }) => itemsStore.items,
      (_items: unknown, { userLocation }: { userLocation: Coordinates }) => userLocation,
    ],
    sort,
  );

/** What is near first, but within each band of distances the best. Their distances are those from the user. */
export const getSortedItemsForList = makeSortedItemsSelector(inListOrder);

/** The nearest first. */
export const getSortedItemsForMap = makeSortedItemsSelector(inMapOrder);
