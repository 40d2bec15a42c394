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

/** What an item must meet to be shown. There is none for a filter in which nothing is chosen. */
export type Condition = ((item: ItemPropType) => boolean) | null;

/** Within one filter any choice will do, but every filter must be met. */
const meetsAll = (filters: Map<number, Set<number>>, ids: readonly number[]) =>
  filters.every((choices) => ids.some((id) => choices.has(id)));

export const hasTags = (filters: FiltersState['selectedFilterTags']): Condition =>
  filters.isEmpty() ? null : (item) => meetsAll(filters, item.tags);

export const hasOptions = (filters: FiltersState['selectedFilterAttributes']): Condition =>
  filters.isEmpty() ? null : (item) => meetsAll(filters, item.attributeValues);

/** Pickers may give the ids as texts. */
export const isInCityOrDistrict = ({
  cityID,
  districtID,
}: FiltersState['selectedFilterCityDistrict']): Condition => {
  if (!showCityDistrictDropdownInFilters || !(cityID || districtID)) return null;
  return ({ addressData }) =>
    districtID ? addressData?.districtID === Number(districtID) : addressData?.cityID === Number(cityID);
};

/** Events have no opening hours: they count as closed. */
export const hasOpeningStatus = (status: FiltersState['selectedFilterOpeningStatus']): Condition =>
  status === STATUS_FILTER_ALL
    ? null
    : (item) => (!item.isAnEvent && item.isOpen) === (status === STATUS_FILTER_OPEN_NOW);

/** Only events pass, each on one of the days of every filter. */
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
    // The server may send a text, or nothing: that is in no range, not even in one from 0.
    const value = Number.parseFloat(String(attribute.value.value));
    return value >= range.min && value <= range.max;
  };
  return ranges.isEmpty() ? null : (item) => countAttributes(item, isMet) >= ranges.size;
};
