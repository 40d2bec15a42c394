/*
 * Turns the stored link records into LinkCategory models for the current locale, sorted by the
 * order they share with categories.
 */
import { createSelector } from 'reselect';

import { getCurrentLocale } from '@/localisation/localeSelectors';

import type { CategoriesSlices } from './categoriesReducers';
import { inServerOrder } from './inServerOrder';
import { LinkCategory } from './LinkCategory';

type LinkCategoriesState = Pick<CategoriesSlices, 'linkCategories'>;

/**
 * A record without a URL gives undefined and is filtered out before sorting.
 */
export const getLinkCategories = createSelector(
  [(state: LinkCategoriesState) => state.linkCategories, getCurrentLocale],
  (records, locale) =>
    inServerOrder(
      records
        .valueSeq()
        .map((record) => LinkCategory.fromJSON(record, locale))
        .filter((category) => category !== undefined),
    ),
);
