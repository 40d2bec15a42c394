import type { Map } from 'immutable';
import { createSelector } from 'reselect';

import { getCurrentLocale } from '@/localisation/localeSelectors';

import { inServerOrder } from './inServerOrder';
import { LinkCategory } from './LinkCategory';
import type { LinkCategoryRecord } from './linkCategoryRecord';

export type LinkCategoriesState = { linkCategories: Map<number, LinkCategoryRecord> };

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
