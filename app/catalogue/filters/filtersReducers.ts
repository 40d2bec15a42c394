/*
 * Holds the user's filter selections, the selected category and the fetched city and district
 * options. Each slice handles its own actions and returns the same state for others, so selectors
 * that compare references don't run again needlessly. Tag and attribute selections share `choose`
 * and `deselect`. Across the slices keyed by filter, a missing key means that the filter is not
 * applied, so empty selections are removed instead of stored.
 */
import { Map, OrderedMap, OrderedSet, Set } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { keptAtLogout } from '@/core/store/keptAtLogout';

import { type OpeningStatus, STATUS_FILTER_ALL } from './openingStatusFilter';

/**
 * Maps a filter's id to the ids of its selected tags or options.
 */
type Choices = Map<number, Set<number>>;

/**
 * The first choice creates the set: choosing 5 for filter 2 in an empty state gives { 2: {5} }.
 * Choosing it again returns the same state object, as Immutable detects that nothing changed.
 */
const choose = (state: Choices, filterID: number, choiceID: number): Choices =>
  state.update(filterID, Set(), (choices) => choices.add(choiceID));

/** A filter with an empty selection is removed, or it would exclude every item. */
const deselect = (state: Choices, filterID: number, choiceID: number): Choices => {
  // The empty default covers a filter without a selection: the rest is then empty too, and
  // deleting a missing key returns the state unchanged.
  const rest = state.get(filterID, Set<number>()).delete(choiceID);
  return rest.isEmpty() ? state.delete(filterID) : state.set(filterID, rest);
};

/**
 * The payload's fields are read inside the cases only, because a reset or an unrelated action may
 * have no such payload.
 */
const selectedFilterTags = (state: Choices = Map(), { type, payload }: Action): Choices => {
  switch (type) {
    case actionTypes.SELECT_FILTER_TAG:
      return choose(state, payload.filterID, payload.tagID);
    case actionTypes.UNSELECT_FILTER_TAG:
      return deselect(state, payload.filterID, payload.tagID);
    case actionTypes.RESET_FILTER_TAGS:
      return state.clear();
    default:
      return state;
  }
};

const selectedFilterAttributes = (state: Choices = Map(), { type, payload }: Action): Choices => {
  switch (type) {
    case actionTypes.SELECT_FILTER_ATTRIBUTE:
      return choose(state, payload.filterID, payload.attributeID);
    case actionTypes.UNSELECT_FILTER_ATTRIBUTE:
      return deselect(state, payload.filterID, payload.attributeID);
    case actionTypes.RESET_FILTER_ATTRIBUTES:
      return state.clear();
    default:
      return state;
  }
};

const selectedFilterBooleans = (state: Set<number> = Set(), { type, payload }: Action): Set<number> => {
  switch (type) {
    case actionTypes.TOGGLE_BOOLEAN_FILTER_ATTRIBUTE:
      // Membership means that the filter is on. No "false" is stored, so a filter switched off is
      // the same as one never touched.
      return state.has(payload.filterID) ? state.delete(payload.filterID) : state.add(payload.filterID);
    case actionTypes.RESET_BOOLEAN_FILTER_ATTRIBUTE:
      return state.clear();
    default:
      return state;
  }
};

/**
 * The filter's id is both the key and a field of the value, so a range taken out of the map still
 * tells which filter it belongs to.
 */
type NumberRanges = Map<number, { id: number; min: number; max: number }>;

const selectedFilterNumberRange = (state: NumberRanges = Map(), { type, payload }: Action): NumberRanges => {
  switch (type) {
    case actionTypes.SET_FILTER_NUMBER_RANGE: {
      const { filterID: id, min, max } = payload;
      return state.set(id, { id, min, max });
    }
    case actionTypes.RESET_FILTER_NUMBER_RANGE:
      return state.clear();
    default:
      return state;
  }
};

/** The days are ISO 8601 strings. */
type Days = Map<number, OrderedSet<string>>;

const selectedFilterDates = (state: Days = Map(), { type, payload }: Action): Days => {
  switch (type) {
    case actionTypes.SET_FILTER_DATES: {
      // Duplicates are dropped and the order of first occurrence stays: 4 May, 3 May, 4 May
      // becomes 4 May, 3 May. The new days replace the earlier ones; an empty list removes the
      // filter.
      const dates = OrderedSet<string>(payload.dates);
      return dates.isEmpty() ? state.delete(payload.filterID) : state.set(payload.filterID, dates);
    }
    case actionTypes.RESET_FILTER_DATES:
      return state.clear();
    default:
      return state;
  }
};

/** A picker may return the ids as strings. */
type CityDistrict = { cityID?: number | string; districtID?: number | string };

/**
 * One shared object serves as the initial and the reset value, so resetting twice keeps the same
 * reference.
 */
const nowhere: CityDistrict = {};

const selectedFilterCityDistrict = (
  state: CityDistrict = nowhere,
  { type, payload }: Action,
): CityDistrict => {
  switch (type) {
    case actionTypes.SELECT_FILTER_CITY_DISTRICT:
      // The payload replaces both fields. Selecting city 9 alone after a city with a district
      // leaves no old district behind.
      return payload;
    case actionTypes.RESET_FILTER_CITY_DISTRICT:
      return nowhere;
    default:
      return state;
  }
};

const selectedFilterOpeningStatus = (
  state: OpeningStatus = STATUS_FILTER_ALL,
  { type, payload }: Action,
): OpeningStatus => {
  switch (type) {
    case actionTypes.CHANGE_FILTER_OPENING_STATUS:
      return payload;
    case actionTypes.RESET_FILTER_OPENING_STATUS:
      // "All" is the neutral value here, so this slice is never empty or undefined.
      return STATUS_FILTER_ALL;
    default:
      return state;
  }
};

/** Nobody reads it. Its change lets the selectors run again that depend on the time. */
const openingStatusMinute = (state = 0, { type, payload }: Action): number =>
  type === actionTypes.SET_OPENING_STATUS_MINUTE ? payload : state;

/** It is 0 while no category is selected. */
const selectedCategoryID = (state = 0, { type, payload }: Action): number =>
  type === actionTypes.SET_FILTER_CATEGORY ? payload : state;

/**
 * The map is ordered because a plain Immutable Map doesn't guarantee insertion order, and the
 * picker shows the options as the server sent them.
 */
type PlaceChoices = OrderedMap<number, { value: number; label: string | null | undefined }>;

/** Stores the fetched cities or districts as picker options. */
const choicesFrom = (requestType: 'FETCH_CITIES_FOR_COUNTRY' | 'FETCH_DISTRICTS_FOR_CITY') =>
  keptAtLogout((state: PlaceChoices = OrderedMap(), action): PlaceChoices => {
    // While a request is pending, or after it failed, the previous options stay. The phase must be
    // checked before the payload is used, as it is a list only on success.
    if (action.type !== requestType || action.phase !== 'success') return state;
    return OrderedMap(action.payload.map(({ id, name }) => [id, { value: id, label: name }]));
  });

/**
 * The keys are the names under which the selectors read the state. Selections are wrapped in
 * `clearedAtLogout`, the minute and the fetched lists in `keptAtLogout`; a new slice has to choose
 * one of them.
 */
export const filtersReducers = {
  selectedFilterTags: clearedAtLogout(selectedFilterTags),
  selectedFilterAttributes: clearedAtLogout(selectedFilterAttributes),
  selectedFilterBooleans: clearedAtLogout(selectedFilterBooleans),
  selectedFilterNumberRange: clearedAtLogout(selectedFilterNumberRange),
  selectedFilterDates: clearedAtLogout(selectedFilterDates),
  selectedFilterCityDistrict: clearedAtLogout(selectedFilterCityDistrict),
  selectedFilterOpeningStatus: clearedAtLogout(selectedFilterOpeningStatus),
  openingStatusMinute: keptAtLogout(openingStatusMinute),
  selectedCategoryID: clearedAtLogout(selectedCategoryID),
  citiesFilter: choicesFrom(actionTypes.FETCH_CITIES_FOR_COUNTRY),
  districtsFilter: choicesFrom(actionTypes.FETCH_DISTRICTS_FOR_CITY),
};

/** An attribute filter is keyed by the attribute's id. */
export type FiltersState = StateOf<typeof filtersReducers>;
