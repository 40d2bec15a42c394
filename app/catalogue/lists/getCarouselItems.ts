import { createSelector } from 'reselect';

import type { ItemPropType } from '../items/ItemFactory';

/** The carousel ends with the item in the middle of the map, on top of the others. */
export const getCarouselItems = createSelector(
  [
    ({ items }: { items: readonly ItemPropType[] }) => items,
    (_items: unknown, { centerItem }: { centerItem: ItemPropType }) => centerItem,
  ],
  (items, centerItem) => [...items.filter(({ id }) => id !== centerItem.id).reverse(), centerItem],
);
