import type { Map, Set } from 'immutable';

import { showCityDistrictDropdownInFilters } from '@/core/edition/appConfig';

import type { FiltersState } from '../filters/filtersReducers';
import { STATUS_FILTER_ALL, STATUS_FILTER_OPEN_NOW } from '../filters/openingStatusFilter';
import type { ItemPropType } from '../items/ItemFactory';
import {
  type AttributeValue,
  BooleanAttributeValue,
  NumberRangeAttributeValue,
} from '../sections/attributes/AttributeValue';

/** A condition is a predicate on items, or null for a filter without a selection. */
export type Condition = ((item: ItemPropType) => boolean) | null;

/** Selections within one filter are combined with OR, and the filters with AND. */
const meetsAll = (filters: Map<number, Set<number>>, ids: readonly number[]) =>
  filters.every((choices) => ids.some((id) => choices.has(id)));

export const hasTags = (filters: FiltersState['selectedFilterTags']): Condition =>
  filters.isEmpty() ? null : (item) => meetsAll(filters, item.tags);

export const hasOptions = (filters: FiltersState['selectedFilterAttributes']): Condition =>
  filters.isEmpty() ? null : (item) => meetsAll(filters, item.attributeValues);

/** A picker may return the ids as strings. */
export const isInCityOrDistrict = ({
  cityID,
  districtID,
}: FiltersState['selectedFilterCityDistrict']): Condition => {
  if (!showCityDistrictDropdownInFilters || !(cityID || districtID)) return null;
  return ({ addressData }) =>
    districtID ? addressData?.districtID === Number(districtID) : addressData?.cityID === Number(cityID);
};

/** Events have no opening hours, so they count as closed. */
export const hasOpeningStatus = (status: FiltersState['selectedFilterOpeningStatus']): Condition =>
  status === STATUS_FILTER_ALL
    ? null
    : (item) => (!item.isAnEvent && item.isOpen) === (status === STATUS_FILTER_OPEN_NOW);

/** Only events match, and they need one of the days of every filter. */
export const takesPlaceOn = (filters: FiltersState['selectedFilterDates']): Condition =>
  filters.isEmpty() ? null : (item) => item.isAnEvent && filters.every((days) => item.matchesDates(days));

/** An attribute that an item has in two sections counts twice. */
const countAttributes = (item: ItemPropType, isMet: (attribute: AttributeValue) => boolean) =>
  item.sections.reduce((count, { attributes }) => count + attributes.filter(isMet).length, 0);

export const isTrueFor = (attributeIDs: FiltersState['selectedFilterBooleans']): Condition => {
  const isMet = (attribute: AttributeValue) =>
    attribute instanceof BooleanAttributeValue && attribute.value && attributeIDs.has(attribute.attributeID);
  return attributeIDs.isEmpty() ? null : (item) => countAttributes(item, isMet) >= attributeIDs.size;
};

export const isInNumberRanges = (ranges: FiltersState['selectedFilterNumberRange']): Condition => {
  const isMet = (attribute: AttributeValue) => {
    const range = ranges.get(attribute.attributeID);
    if (!range || !(attribute instanceof NumberRangeAttributeValue)) return false;
    // The server may send a string or null, which must match no range, not even one from 0.
    const value = Number.parseFloat(String(attribute.value.value));
    return value >= range.min && value <= range.max;
  };
  return ranges.isEmpty() ? null : (item) => countAttributes(item, isMet) >= ranges.size;
};
