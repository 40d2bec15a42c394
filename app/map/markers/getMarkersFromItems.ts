/*
 * Groups items by position and makes a marker for each group, in two memoised steps. Grouping
 * depends on the items alone, so a change of category rebuilds the markers but not the groups.
 * Callers must pass the same `items` array to get the same result back.
 */
import { createSelector } from 'reselect';

import type { Category } from '@/catalogue/categories/Category';
import type { Item } from '@/catalogue/items/Item';

import { GroupedItemsMarker, type ItemGroup } from './GroupedItemsMarker';
import { ItemMarker, type LocatedItem } from './ItemMarker';
import type { MapMarker } from './MapMarker';

type Input = { items?: readonly Item[]; selectedCategory?: Category | null };

const isLocated = (item: Item): item is Item & LocatedItem => !!item.coordinates;

const getGroups = createSelector([({ items }: Input) => items], (items = []) => {
  const groups = new Map<string, ItemGroup>();
  for (const item of items.filter(isLocated)) {
    // The key is the exact text of both numbers, so 45.76 and 45.76001 stay apart.
    const position = `${item.coordinates.latitude},${item.coordinates.longitude}`;
    const group = groups.get(position);
    groups.set(position, group ? [...group, item] : [item]);
  }
  // A `Map` keeps insertion order, so markers follow the first item at each position.
  return [...groups.values()];
});

/** Returns one marker per distinct position. Pins that are merely close to each other are not clustered. */
export const getMarkersFromItems = createSelector(
  [getGroups, ({ selectedCategory }: Input) => selectedCategory],
  (groups, selectedCategory): readonly MapMarker[] =>
    groups.map((group) =>
      group.length === 1
        ? ItemMarker.forItem(group[0])
        : GroupedItemsMarker.forItems(group, selectedCategory),
    ),
);
