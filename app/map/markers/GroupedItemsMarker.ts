/*
 * Turns items that share a position into a single marker, which shows their number as its text.
 * Its id, location and place in the list of ids follow the order of the items, the first one
 * leading. A press hands all the ids to the map's callback for several items, and selecting any
 * one of them selects the marker.
 */
import type { Category } from '@/catalogue/categories/Category';
import type { Coordinates } from '@/core/distance/Coordinates';
import { nativeColor } from '@/core/theme/currentTheme';

import { type LocatedItem, ownCategoriesOf } from './ItemMarker';
import type { MapMarker, MarkerPressHandlers } from './MapMarker';

/**
 * The tuple demands at least one item, so `items[0]` needs no check.
 */
export type ItemGroup = readonly [LocatedItem, ...LocatedItem[]];

/** Of several categories that all the items have, the one with the lowest id wins. */
const sharedCategoryOf = ([first, ...others]: ItemGroup) =>
  ownCategoriesOf(first)
    .filter(({ id }) => others.every((item) => item.category.some((category) => category.id === id)))
    .sort((a, b) => a.id - b.id)[0];

/** Stands for several items at exactly the same coordinates, such as a venue and its events. */
export class GroupedItemsMarker implements MapMarker {
  readonly id: number;
  readonly itemsIDs: readonly number[];
  readonly label: string;
  readonly text: string;
  readonly location: Coordinates;

  private constructor(
    items: ItemGroup,
    readonly color: string,
  ) {
    this.id = items[0].id;
    this.itemsIDs = items.map(({ id }) => id);
    this.label = items.map(({ name }) => name).join(', ');
    this.text = String(items.length);
    this.location = items[0].coordinates;
  }

  /**
   * The selected category's colour wins even if no item has that category; then comes the shared
   * category's, then the theme's primary colour.
   */
  static forItems(items: ItemGroup, selectedCategory?: Category | null) {
    return new GroupedItemsMarker(
      items,
      selectedCategory?.color || sharedCategoryOf(items)?.color || nativeColor('primary'),
    );
  }

  isSelected(selectedItemID: number | undefined) {
    return selectedItemID !== undefined && this.itemsIDs.includes(selectedItemID);
  }

  onPressCallback(map: MarkerPressHandlers) {
    return () => map.onMultipleMarkerPress?.(this.itemsIDs, this.location);
  }
}
