import type { Category } from '@/catalogue/categories/Category';
import type { Item } from '@/catalogue/items/Item';
import type { Coordinates } from '@/core/distance/Coordinates';

import type { MapMarker, MarkerPressHandlers } from './MapMarker';

/** An item without an address has no place on the map. */
export type LocatedItem = Pick<Item, 'id' | 'name' | 'category'> & { readonly coordinates: Coordinates };

/** A top ten mixes all kinds of items, so it says nothing about how a pin should look. */
export const ownCategoriesOf = (item: LocatedItem) => item.category.filter(({ isTop10 }) => !isTop10);

export class ItemMarker implements MapMarker {
  readonly categoryID?: number;
  readonly icon?: string | null;
  readonly color?: string;

  private constructor(
    readonly id: number,
    readonly label: string,
    readonly location: Coordinates,
    category: Category | undefined,
  ) {
    this.categoryID = category?.id;
    this.icon = category?.icon;
    this.color = category?.color;
  }

  static forItem(item: LocatedItem) {
    return new ItemMarker(item.id, item.name, item.coordinates, ownCategoriesOf(item)[0]);
  }

  isSelected(selectedItemID: number | undefined) {
    return selectedItemID === this.id;
  }

  onPressCallback(map: MarkerPressHandlers) {
    return () => map.onSingleMarkerPress?.(this.id, this.location);
  }
}
