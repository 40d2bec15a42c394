/*
 * Finds the filters that the selected categories offer, and returns those with tags, sorted by
 * title. The ids are collected first, then resolved to filters; both steps are memoised by
 * reselect.
 */
import { createSelector } from 'reselect';

import type { CategoriesState } from '@/catalogue/categories/categoriesSelectors';
import { getFiltersFromIDs } from '@/catalogue/filters/filtersSelectors';
import { compareAsc } from '@/core/collections/comparators';

type State = CategoriesState & Parameters<typeof getFiltersFromIDs>[0];
type Props = { categoryID: readonly number[] };

/** A category without tags of its own offers those of its parent. */
const getFilterIDs = createSelector(
  [
    (state: State) => state.categories,
    (state: State) => state.filters,
    (_state: State, { categoryID }: Props) => categoryID,
  ],
  (categories, filters, categoryIDs) => {
    // Own filters count only if at least one of them has tags. Category 4 with tagless filters and
    // parent 1 with [10, 11] gives [10, 11]. The search goes up one level, no further.
    const ids = categoryIDs.flatMap((id) => {
      const { filters: own = [], parent_id: parentID } = categories.get(id) ?? {};
      if (own.some((filterID) => filters.get(filterID)?.tags?.length)) return own;
      return parentID === undefined ? [] : (categories.get(parentID)?.filters ?? []);
    });
    // Two categories with the same parent can both yield its filters, which would show each
    // section twice.
    return [...new Set(ids)];
  },
);

/**
 * filter returns a new array, so the in-place sort leaves the memoised input untouched.
 */
export const getFilterSectionsWithTagsByCategory = createSelector(
  [(state: State, props: Props) => getFiltersFromIDs(state, { filtersIDs: getFilterIDs(state, props) })],
  (filters) =>
    filters.filter(({ tags }) => tags.length > 0).sort((a, b) => compareAsc(a.title ?? '', b.title ?? '')),
);
