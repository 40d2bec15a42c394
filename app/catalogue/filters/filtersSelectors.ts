/*
 * Turns the ids and records in the store into models that the filter screens can render, and
 * gathers the current selections for filtering items. `getFiltersFromIDs` is the centre: for each
 * known filter it calls the tag and option selectors, drops unknown entries, sorts by name and
 * builds a `Filter`. The selectors are memoised by reference, so callers should pass the same id
 * array again while its content is unchanged.
 */
import { createSelector, createStructuredSelector } from 'reselect';

import { compareAsc } from '@/core/collections/comparators';
import { modelCache } from '@/core/store/modelCache';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import type { CategoriesSlices } from '../categories/categoriesReducers';
import { AttributeValueOption } from './AttributeValueOption';
import { Filter } from './Filter';
import type { AttributeValueOptionRecord } from './filterRecord';
import type { FiltersState } from './filtersReducers';
import { getTagsFromIDs, type TagsState } from './tagsSelectors';

type AttributeValuesState = Pick<CategoriesSlices, 'attributeValues'>;

/**
 * The locale is an argument beside the record because the option's name depends on both.
 */
const optionFromRecord = modelCache((record: AttributeValueOptionRecord, locale: string | null) =>
  AttributeValueOption.fromJSON(record, locale),
);

/** Returns one entry per id, which is empty for an unknown option. */
export const getAttributeValuesFromIDs = createSelector(
  [
    (_state: unknown, { attributeValueIDs }: { attributeValueIDs: readonly number[] }) => attributeValueIDs,
    (state: AttributeValuesState) => state.attributeValues,
    getCurrentLocale,
  ],
  (ids, records, locale) =>
    ids.map((id) => {
      // An unknown id stays in the result as undefined, so positions still match the ids.
      // `getFiltersFromIDs` removes such gaps later.
      const record = records.get(id);
      return record && optionFromRecord(record, locale);
    }),
);

/**
 * `filter` makes a new array before `sort` reorders it in place. Sorting the input directly would
 * change the memoised result of the tag or option selector. A missing name counts as an empty
 * string.
 */
const presentByName = <Model extends { name: string | null | undefined }>(
  models: readonly (Model | undefined)[],
) => models.filter((model) => model !== undefined).sort((a, b) => compareAsc(a.name ?? '', b.name ?? ''));

type FilterRecordsState = Pick<CategoriesSlices, 'filters'> & TagsState & AttributeValuesState & LocaleState;

/** Returns the filter models in the order of the given ids. */
export const getFiltersFromIDs = createSelector(
  [
    (_state: FilterRecordsState, { filtersIDs }: { filtersIDs: readonly number[] }) => filtersIDs,
    (state: FilterRecordsState) => state.filters,
    (state: FilterRecordsState) => state.tags,
    (state: FilterRecordsState) => state.attributeValues,
    getCurrentLocale,
  ],
  (ids, filters, tags, attributeValues, currentLocale) =>
    ids
      .map((id) => filters.get(id))
      .filter((record) => record !== undefined)
      .map((record) => {
        // The inner selectors get a small state built from this selector's own inputs, so every
        // slice they read must also be an input above. Otherwise a change to it would go
        // unnoticed. A record has either tag ids or option ids, hence the empty defaults.
        const recordTags = getTagsFromIDs({ tags, currentLocale }, { tagsIDs: record.tags ?? [] });
        const options = getAttributeValuesFromIDs(
          { attributeValues, currentLocale },
          { attributeValueIDs: record.items ?? [] },
        );
        return Filter.fromJSON(record, presentByName(recordTags), presentByName(options), currentLocale);
      }),
);

/** Makes a selector for the options of the city or district picker. */
export const getAddressFilterFromItems = <Key extends 'citiesFilter' | 'districtsFilter'>(stateKey: Key) =>
  createSelector([(state: Pick<FiltersState, Key>) => state[stateKey]], (choices) =>
    choices.valueSeq().toArray(),
  );

/**
 * The selector is created once, so its memoised array is shared by all callers and must not be
 * changed. It holds the options without their keys, in the order of the response.
 */
export const getCitiesFilterFromItems = getAddressFilterFromItems('citiesFilter');
export const getDistrictsFilterFromItems = getAddressFilterFromItems('districtsFilter');

/** Returns what `getItemsForSelectedCategoryAndFilters` takes besides the items and the category. */
export const getFilterSelections = createStructuredSelector({
  // The result is the same object until one of these slices changes. The category and the minute
  // are left out, so a change to them alone doesn't produce a new object.
  selectedFilterTags: (state: FiltersState) => state.selectedFilterTags,
  selectedFilterDates: (state: FiltersState) => state.selectedFilterDates,
  selectedFilterAttributes: (state: FiltersState) => state.selectedFilterAttributes,
  selectedFilterBooleans: (state: FiltersState) => state.selectedFilterBooleans,
  selectedFilterNumberRange: (state: FiltersState) => state.selectedFilterNumberRange,
  selectedFilterCityDistrict: (state: FiltersState) => state.selectedFilterCityDistrict,
  selectedFilterOpeningStatus: (state: FiltersState) => state.selectedFilterOpeningStatus,
});
