import { createSelector } from 'reselect';

import { getListViewCategories } from '@/catalogue/categories/categoriesSelectors';
import type { Category } from '@/catalogue/categories/Category';
import { inServerOrder } from '@/catalogue/categories/inServerOrder';
import { getLinkCategories } from '@/catalogue/categories/linkCategoriesSelectors';
import type { LinkCategory } from '@/catalogue/categories/LinkCategory';

export const getListViewCategoriesBarItems = createSelector(
  [getListViewCategories, getLinkCategories],
  (categories, links) => inServerOrder<Category | LinkCategory>(categories.toList().concat(links.toList())),
);

/** Returns the main category whose subcategories the bar shows, if the selection has one. */
export const getOpenedCategory = (selected: Category | undefined) =>
  selected?.parent ?? (selected?.hasSubcategories ? selected : undefined);

/** Returns the entries that follow "All". Categories without items are left out. */
export const getCategoriesBarEntries = createSelector(
  [getListViewCategoriesBarItems, (_state: unknown, opened: Category | undefined) => opened],
  (all, opened) =>
    opened
      ? opened.subcategoriesIDs.flatMap((id) => all.get(id) ?? [])
      : [...all.values()].filter(({ isMainCategory }) => isMainCategory),
);
