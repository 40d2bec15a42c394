/*
 * Turns a position and the selected filters into fields of the item query that goes to the server.
 * The functions are pure and return partial queries, so a caller can spread them into a larger
 * one, as requestCategoryPage does with the point. Date filters need a second step: their type,
 * looked up by filter id, decides which date field carries the days.
 */
import type { Map } from 'immutable';

import { getFormattedDateString } from '@/core/dates/dateRanges';
import type { Coordinates } from '@/core/distance/Coordinates';
import type { ItemsQuery } from '@/core/http/apiURLs';
import { round } from '@/core/numbers/mathUtils';

import type { FilterRecord } from '../filters/filterRecord';
import type { FiltersState } from '../filters/filtersReducers';
import {
  FILTER_TYPE_CALENDAR_DATE_RANGE_SELECTION,
  FILTER_TYPE_CALENDAR_MULTI_DATES_SELECTION,
  FILTER_TYPE_CALENDAR_SINGLE_DATE_SELECTION,
} from '../filters/filterTypes';

/** Six decimals are precise to about ten centimetres. */
const COORDINATE_DECIMALS = 6;

export const queryAround = ({ latitude, longitude }: Coordinates): ItemsQuery => ({
  lat: round(latitude, COORDINATE_DECIMALS),
  long: round(longitude, COORDINATE_DECIMALS),
});

export type SelectedFilters = Pick<
  FiltersState,
  | 'selectedFilterTags'
  | 'selectedFilterAttributes'
  | 'selectedFilterBooleans'
  | 'selectedFilterNumberRange'
  | 'selectedFilterDates'
> & { filters: Map<number, FilterRecord> };

/**
 * An unknown filter id or another filter type adds no field. Filters of the same type fill the
 * same field, and queryFromFilters merges the results in order, so the last one wins.
 */
const queryForDays = (filter: FilterRecord | undefined, days: string[]): Partial<ItemsQuery> => {
  switch (filter?.type) {
    case FILTER_TYPE_CALENDAR_SINGLE_DATE_SELECTION:
      return { eventDate: days[0] };
    case FILTER_TYPE_CALENDAR_MULTI_DATES_SELECTION:
      return { eventDates: days };
    case FILTER_TYPE_CALENDAR_DATE_RANGE_SELECTION:
      // Takes the ends of the list without sorting it. Three days d1, d2, d3 give d1 to d3, and a
      // single day becomes both ends.
      return { eventDateFrom: days[0], eventDateTo: days.at(-1) };
    default:
      return {};
  }
};

/** Builds the query for the selected filters. The server doesn't filter by opening status, city or district. */
export const queryFromFilters = (state: SelectedFilters): Partial<ItemsQuery> => ({
  tags: state.selectedFilterTags.toList().flatten().toArray() as number[],
  selectTypeFilter: state.selectedFilterAttributes.toList().flatten().toArray() as number[],
  booleanTypeFilter: state.selectedFilterBooleans.toArray(),
  numberRangeTypeFilter: state.selectedFilterNumberRange.toList().toArray(),
  ...Object.assign(
    {},
    ...Array.from(state.selectedFilterDates, ([filterID, days]) =>
      queryForDays(state.filters.get(filterID), days.toArray().map(getFormattedDateString)),
    ),
  ),
});
