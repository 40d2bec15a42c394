/*
 * Declares the payloads of the filter actions and creates those actions. Most creators are plain:
 * they wrap their arguments for the matching reducer, which does the deduplication and removes
 * empty selections. `resetFilters` is a thunk that combines the single resets, and the two fetches
 * are thunks that start a location request when dispatched. The reducers store the result of a
 * successful fetch as picker options.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import {
  type City,
  type District,
  getCitiesForCountry,
  getDistrictsForCity,
} from '@/core/location/locationApi';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { takeLatest } from '@/core/store/takeLatest';

import type { OpeningStatus } from './openingStatusFilter';

/**
 * Declaration merging adds these entries to the shared `ActionShapes` interface. The keys must
 * match the action types, and a payload changed here has to change in its creator and its reducer
 * too.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SELECT_FILTER_TAG: Plain<{ filterID: number; tagID: number }>;
    UNSELECT_FILTER_TAG: Plain<{ filterID: number; tagID: number }>;
    RESET_FILTER_TAGS: Plain;
    SELECT_FILTER_ATTRIBUTE: Plain<{ filterID: number; attributeID: number }>;
    UNSELECT_FILTER_ATTRIBUTE: Plain<{ filterID: number; attributeID: number }>;
    RESET_FILTER_ATTRIBUTES: Plain;
    TOGGLE_BOOLEAN_FILTER_ATTRIBUTE: Plain<{ filterID: number }>;
    RESET_BOOLEAN_FILTER_ATTRIBUTE: Plain;
    SET_FILTER_NUMBER_RANGE: Plain<{ filterID: number; min: number; max: number }>;
    RESET_FILTER_NUMBER_RANGE: Plain;
    SET_FILTER_DATES: Plain<{ filterID: number; dates: readonly string[] }>;
    RESET_FILTER_DATES: Plain;
    /**
     * The key `districtID` is required but may be undefined, which means that a city was chosen
     * without a district.
     */
    SELECT_FILTER_CITY_DISTRICT: Plain<{ cityID: number | string; districtID: number | string | undefined }>;
    RESET_FILTER_CITY_DISTRICT: Plain;
    CHANGE_FILTER_OPENING_STATUS: Plain<OpeningStatus>;
    RESET_FILTER_OPENING_STATUS: Plain;
    SET_OPENING_STATUS_MINUTE: Plain<number>;
    SET_FILTER_CATEGORY: Plain<number>;
    FETCH_CITIES_FOR_COUNTRY: Async<City[]>;
    FETCH_DISTRICTS_FOR_CITY: Async<District[]>;
  }
}

export const selectFilterTag = (filterID: number, tagID: number) => ({
  type: actionTypes.SELECT_FILTER_TAG,
  payload: { filterID, tagID },
});
export const unselectFilterTag = (filterID: number, tagID: number) => ({
  type: actionTypes.UNSELECT_FILTER_TAG,
  payload: { filterID, tagID },
});
export const resetFilterTags = () => ({ type: actionTypes.RESET_FILTER_TAGS });

/** Selects one option of the attribute. */
export const selectFilterAttribute = (filterID: number, attributeID: number) => ({
  type: actionTypes.SELECT_FILTER_ATTRIBUTE,
  payload: { filterID, attributeID },
});
export const unselectFilterAttribute = (filterID: number, attributeID: number) => ({
  type: actionTypes.UNSELECT_FILTER_ATTRIBUTE,
  payload: { filterID, attributeID },
});
export const resetFilterAttributes = () => ({ type: actionTypes.RESET_FILTER_ATTRIBUTES });

/**
 * There is no value to pass: the reducer switches the filter on if it was off, and off if it was
 * on. Dispatching this twice therefore restores the earlier state.
 */
export const toggleBooleanFilterAttribute = (filterID: number) => ({
  type: actionTypes.TOGGLE_BOOLEAN_FILTER_ATTRIBUTE,
  payload: { filterID },
});
export const resetFilterBooleanAttribute = () => ({ type: actionTypes.RESET_BOOLEAN_FILTER_ATTRIBUTE });

/**
 * A second range for the same filter replaces the first. The order of `min` and `max` is not
 * checked here, so the caller must pass them in this order.
 */
export const changeFilterNumberRange = (filterID: number, min: number, max: number) => ({
  type: actionTypes.SET_FILTER_NUMBER_RANGE,
  payload: { filterID, min, max },
});
export const resetFilterNumberRange = () => ({ type: actionTypes.RESET_FILTER_NUMBER_RANGE });

/** The days are ISO 8601 strings. */
export const setFilterDates = (filterID: number, dates: readonly string[]) => ({
  type: actionTypes.SET_FILTER_DATES,
  payload: { filterID, dates },
});
export const resetFilterDates = () => ({ type: actionTypes.RESET_FILTER_DATES });

/**
 * Leaving out `districtID` also drops an earlier district, as the reducer takes over this payload
 * as a whole.
 */
export const changeCityDistrict = (cityID: number | string, districtID?: number | string) => ({
  type: actionTypes.SELECT_FILTER_CITY_DISTRICT,
  payload: { cityID, districtID },
});
export const resetFilterCityDistrict = () => ({ type: actionTypes.RESET_FILTER_CITY_DISTRICT });

export const changeFilterOpeningStatus = (status: OpeningStatus) => ({
  type: actionTypes.CHANGE_FILTER_OPENING_STATUS,
  payload: status,
});
export const resetFilterOpeningStatus = () => ({ type: actionTypes.RESET_FILTER_OPENING_STATUS });
/**
 * The number itself has no reader. A value different from the stored one changes the state, which
 * makes time-dependent selectors run again.
 */
export const setOpeningStatusMinute = (minute: number) => ({
  type: actionTypes.SET_OPENING_STATUS_MINUTE,
  payload: minute,
});

export const setFilterCategory = (categoryID: number) => ({
  type: actionTypes.SET_FILTER_CATEGORY,
  payload: categoryID,
});

/**
 * Resets the seven kinds of selection, but leaves the category, the fetched cities and districts
 * and the minute alone. Each reset is an action of its own, so the state passes through partly
 * reset stages. A new kind of selection needs its own line here.
 */
export const resetFilters = (): Thunk<void> => (dispatch) => {
  dispatch(resetFilterDates());
  dispatch(resetFilterTags());
  dispatch(resetFilterAttributes());
  dispatch(resetFilterBooleanAttribute());
  dispatch(resetFilterCityDistrict());
  dispatch(resetFilterOpeningStatus());
  dispatch(resetFilterNumberRange());
};

/**
 * The request starts when the thunk is dispatched, not when this function is called. On success
 * the `citiesFilter` reducer replaces its whole list.
 */
export const fetchCitiesForCountry =
  (alpha2: string): Thunk<Promise<ActionResult<City[]>>> =>
  (dispatch) =>
    dispatch(
      takeLatest({ type: actionTypes.FETCH_CITIES_FOR_COUNTRY, promise: getCitiesForCountry(alpha2) }),
    );

/**
 * On success the districts replace those of the earlier city instead of being added to them.
 */
export const fetchDistrictsForCity =
  (cityID: number | string): Thunk<Promise<ActionResult<District[]>>> =>
  (dispatch) =>
    dispatch(
      takeLatest({ type: actionTypes.FETCH_DISTRICTS_FOR_CITY, promise: getDistrictsForCity(cityID) }),
    );
