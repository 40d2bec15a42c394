import { createSelector } from 'reselect';

import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import { type CategoriesState, getCategories } from './categoriesSelectors';
import { ItemFactory, type ItemPropType } from './ItemFactory';
import type { ItemRecord } from './itemRecord';
import type { ItemRecords, ItemsState } from './itemsState';
import { modelCache } from './modelCache';

export type CatalogueState = ItemsState & CategoriesState & LocaleState;

const getRecords = (state: ItemsState) => state.itemsStore.items;

/** What turns records into models, for as long as the categories, the locale and the records are the same. */
const getModelOf = createSelector(
  [getRecords, getCategories, getCurrentLocale],
  (records, categories, locale) => (record: ItemRecord | undefined) =>
    record ? ItemFactory.fromSerialization(record, categories, records, locale) : null,
);

export const getItems = createSelector([getRecords, getModelOf], (records, modelOf): ItemPropType[] =>
  records
    .valueSeq()
    .map(modelOf)
    .filter((item) => item !== null)
    .toArray(),
);

const recordWithSlug = modelCache((records: ItemRecords, slug: string) =>
  records.find((record) => record.slug === slug),
);

/** By its id; a link may know nothing but the slug. */
export const getItem = (
  state: CatalogueState,
  { itemID, itemSlug }: { itemID?: number | null; itemSlug?: string | null },
) => {
  const records = getRecords(state);
  const record = itemID ? records.get(itemID) : undefined;
  return getModelOf(state)(record ?? (itemSlug ? recordWithSlug(records, itemSlug) : undefined));
};

/** The item of a link, which says in which category it is, too. */
export const getItemBySlug = (
  state: CatalogueState,
  { itemSlug, categorySlug }: { itemSlug: string; categorySlug: string },
) =>
  getRecords(state)
    .valueSeq()
    .filter(
      ({ slug, category_id }) =>
        slug === itemSlug && category_id.some((id) => state.categories.get(id)?.slug === categorySlug),
    )
    .map(getModelOf(state))
    .find((item) => item !== null);
