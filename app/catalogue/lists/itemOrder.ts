import { createSelector } from 'reselect';

import { compareAsc } from '@/core/collections/comparators';
import type { Coordinates } from '@/core/distance/Coordinates';

import type { ItemPropType } from '../items/ItemFactory';

type Items = readonly ItemPropType[];
type SortKeys = (item: ItemPropType) => readonly number[];

/** Sorts stably and in ascending order by each key in turn. */
export const sortedByKeys = (items: Items, keysOf: SortKeys) => {
  const entries = items.map((item) => ({ item, keys: keysOf(item) }));
  entries.sort((a, b) => {
    const difference = a.keys.findIndex((key, index) => key !== b.keys[index]);
    return difference === -1 ? 0 : compareAsc(a.keys[difference], b.keys[difference]);
  });
  return entries.map(({ item }) => item);
};

/** An item without coordinates sorts last. */
export const distanceKey = ({ distance }: ItemPropType) => distance ?? Infinity;

/** Featured items come first by their rank, then items by the user's own rating. */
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

/** Sorts by distance band from the user, and by quality within each band. */
export const getSortedItemsForList = makeSortedItemsSelector(inListOrder);

/** Sorts by distance. */
export const getSortedItemsForMap = makeSortedItemsSelector(inMapOrder);
