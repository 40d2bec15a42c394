/*
 * Puts items into one group per main category, which is the parent of the item's first
 * subcategory, and keeps their input order within a group. The result is memoized on the identity
 * of the items array.
 */
import { createSelector } from 'reselect';

import type { Category } from '../categories/Category';
import type { ItemPropType } from '../items/ItemFactory';

type Group = { category: Category; items: ItemPropType[]; ids: number[] };

const groupByMainCategory = (items: readonly ItemPropType[]) => {
  const groups: { [categoryID: number]: Group } = {};
  for (const item of items) {
    const category = item.category.find(({ isSubcategory }) => isSubcategory)?.parent;
    if (!category) continue;
    const group = (groups[category.id] ??= { category, items: [], ids: [] });
    // A repeated item counts once: ids 5, 8, 5 give 5, 8.
    if (group.ids.includes(item.id)) continue;
    group.items.push(item);
    group.ids.push(item.id);
  }
  return groups;
};

/** Groups are sorted by the id of the main category. Items without a subcategory are left out. */
export const getItemsGroupedByMainCategory = createSelector(
  [({ items }: { items: readonly ItemPropType[] }) => items],
  groupByMainCategory,
);
