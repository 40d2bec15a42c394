import { createSelector } from 'reselect';

import type { ItemPropType } from '../items/ItemFactory';

/** The item at the map centre comes last, so that it is rendered on top. */
export const getCarouselItems = createSelector(
  [
    ({ items }: { items: readonly ItemPropType[] }) => items,
    (_items: unknown, { centerItem }: { centerItem: ItemPropType }) => centerItem,
  ],
  (items, centerItem) => [...items.filter(({ id }) => id !== centerItem.id).reverse(), centerItem],
);
