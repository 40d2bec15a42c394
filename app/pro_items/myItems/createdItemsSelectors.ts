/*
 * Turns the stored records of the owner's items into what screens display: one item object, the
 * form values of its address, or the rows of a list. The lookups start from the `createdItems`
 * map, and the item object and the rows also depend on the categories and the language. Rows are
 * built per record by a cached function, then filtered and sorted in a memoized selector, so a
 * state change that touches none of its inputs repeats neither step.
 */
import { createSelector } from 'reselect';

import { type CategoriesState, getAllCategories } from '@/catalogue/categories/categoriesSelectors';
import { ItemFactory } from '@/catalogue/items/ItemFactory';
import type { ItemRecord } from '@/catalogue/items/itemRecord';
import { ITEM_STATUS_PUBLISHED } from '@/catalogue/items/itemStatuses';
import { localizedDate } from '@/core/dates/dateLocale';
import type { ItemKind } from '@/core/itemKinds';
import { parseOptionalDate } from '@/core/serialization/serializationHelpers';
import { modelCache } from '@/core/store/modelCache';
import { fallbackLanguage, translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import { addressFormValuesOf } from '../address/AddressFormValues';
import { editedLanguage } from '../saving/editedLanguage';
import type { MyItemsState } from './myItemsReducers';

type State = MyItemsState & CategoriesState & LocaleState;
type Categories = ReturnType<typeof getAllCategories>;

/** The record has the texts of all languages, so editors can read those of the default language. */
export const getCreatedItemRecord = (state: MyItemsState, { itemID }: { itemID: number }) =>
  state.createdItems.get(itemID);

/** Unlike others, an owner also sees an item that has no name in the app's language, as it stands. */
const shownLanguage = ({ translations }: ItemRecord, locale: string | null) =>
  getLocalizedProperty(translations, 'name', locale) ? locale : editedLanguage(translations, 'name');

/**
 * Gives undefined both for an unknown id and for a record that the factory can't turn into an
 * item, so callers have one case to test.
 */
export const getCreatedItem = (state: State, props: { itemID: number }) => {
  const record = getCreatedItemRecord(state, props);
  if (!record) return undefined;
  const categories = getAllCategories(state);
  const locale = shownLanguage(record, state.currentLocale);
  return ItemFactory.fromSerialization(record, categories, state.createdItems, locale) ?? undefined;
};

/**
 * `changeMyItemStatus` calls this inside its request's promise, before the reducer has seen the
 * success, when the stored record still has the old status. The copy leaves the store untouched,
 * and each call returns a new object.
 */
export const getMyPublishedItem = (
  state: MyItemsState,
  props: { itemID: number },
): ItemRecord | undefined => {
  const record = getCreatedItemRecord(state, props);
  return record && { ...record, status: ITEM_STATUS_PUBLISHED };
};

/**
 * Consecutive calls that find the same record return the same form values object, so a form isn't
 * handed new values by an unrelated state change.
 */
export const getCreatedItemAddress = createSelector(
  [getCreatedItemRecord],
  (record) => record && addressFormValuesOf(record.address),
);

/**
 * Whatever a row depends on has to be an argument, since a cached row would not notice a change in
 * anything else.
 */
const rowOf = modelCache((record: ItemRecord, categories: Categories, locale: string) => {
  const updatedAt = parseOptionalDate(record.updated_at);
  // Without an update date, `date` and therefore `meta` stay empty. In English, 15 May 2030 at
  // 20:05 becomes "15th May 2030 - 20:05".
  const date = updatedAt && localizedDate(updatedAt, locale).format('Do MMM YYYY - H:mm');
  // The title may be in another language than the rest of the row, because an unnamed translation
  // falls back to the edited language. Categories that aren't loaded are left out: ids 4 and 9
  // with only 4 known give one name.
  return {
    id: record.id,
    image: record.cover_image ?? 'image',
    title: getLocalizedProperty(record.translations, 'name', shownLanguage(record, locale)),
    description: record.category_id.flatMap((id) => categories.get(id)?.name ?? []),
    meta: date && translatorFor(locale)('my_items_last_updated', { date }),
    trailingIcon: 'arrow-right-simple' as const,
    type: record.type,
    status: record.status,
    isPublished: record.status === ITEM_STATUS_PUBLISHED,
    placeID: record.type === 'event' ? record.place_id : undefined,
  };
});

export type MyItemRow = ReturnType<typeof rowOf>;

/**
 * Without a `placeID`, rows of all places pass; with one, only the events of that place do.
 * Callers may pass a new object each time, because the selector compares the fields one by one.
 */
type RowFilters = { type: ItemKind; isPublished: boolean; placeID?: number };

/** The newest item comes first, so a new one is found at the top. A row keeps its identity with its record. */
export const getMyOwnItemsListData = createSelector(
  [
    (state: State) => state.createdItems,
    getAllCategories,
    getCurrentLocale,
    (_state: State, { type }: RowFilters) => type,
    (_state: State, { isPublished }: RowFilters) => isPublished,
    (_state: State, { placeID }: RowFilters) => placeID,
  ],
  (items, categories, locale, type, isPublished, placeID) =>
    [...items.values()]
      .map((record) => rowOf(record, categories, locale || fallbackLanguage))
      .filter((row) => row.type === type && row.isPublished === isPublished)
      .filter((row) => placeID === undefined || row.placeID === placeID)
      .sort((a, b) => b.id - a.id),
);
