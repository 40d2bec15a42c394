/*
 * Tests the filter reducers together, through one combined reducer and the real action creators.
 * The states build on each other: `initial`, then `fetched` with cities, then `chosen` with
 * selections. The later tests start from `chosen`, which they can share because the reducers
 * return new values instead of changing it.
 */
import { combineReducers } from 'redux';

import type { Action, Dispatch } from '@/core/store/actions';

import * as actions from './filtersActions';
import { filtersReducers } from './filtersReducers';
import { getCitiesFilterFromItems } from './filtersSelectors';

const reducer = combineReducers(filtersReducers);
const initial = reducer(undefined, { type: 'START' });

const cities = [
  { id: 9, name: 'Lyon' },
  { id: 3, name: 'Bron' },
];
const fetched = reducer(initial, { type: 'FETCH_CITIES_FOR_COUNTRY', phase: 'success', payload: cities });

/**
 * The repeats are deliberate: tag 5 is selected twice, one date occurs twice and filter 7 gets two
 * ranges.
 */
const chosen = [
  actions.selectFilterTag(2, 5),
  actions.selectFilterTag(2, 5),
  actions.selectFilterAttribute(3, 7),
  actions.setFilterDates(4, ['2026-05-04', '2026-05-03', '2026-05-04']),
  actions.toggleBooleanFilterAttribute(6),
  actions.changeFilterNumberRange(7, 1, 2),
  actions.changeFilterNumberRange(7, 3, 4),
  actions.changeCityDistrict(9),
  actions.changeFilterOpeningStatus('STATUS_FILTER_CLOSED'),
  actions.setFilterCategory(10),
].reduce(reducer, fetched);

test('deduplicates selections, and keeps the last range', () => {
  // The JSON round trip turns the Immutable collections into plain objects and arrays. It also
  // drops the undefined `districtID`.
  expect(JSON.parse(JSON.stringify(chosen))).toMatchObject({
    selectedFilterTags: { 2: [5] },
    selectedFilterAttributes: { 3: [7] },
    selectedFilterDates: { 4: ['2026-05-04', '2026-05-03'] },
    selectedFilterBooleans: [6],
    selectedFilterNumberRange: { 7: { id: 7, min: 3, max: 4 } },
    selectedFilterCityDistrict: { cityID: 9 },
    selectedFilterOpeningStatus: 'STATUS_FILTER_CLOSED',
  });
});

test('removes a filter whose selection becomes empty', () => {
  // Filter 404 was never selected, so this list also covers unselecting something that isn't
  // there.
  const emptied = [
    actions.unselectFilterTag(2, 5),
    actions.unselectFilterTag(404, 5),
    actions.unselectFilterAttribute(3, 7),
    actions.setFilterDates(4, []),
    actions.toggleBooleanFilterAttribute(6),
  ].reduce(reducer, chosen);
  expect(emptied.selectedFilterTags.size).toBe(0);
  expect(emptied.selectedFilterAttributes.size).toBe(0);
  expect(emptied.selectedFilterDates.size).toBe(0);
  expect(emptied.selectedFilterBooleans.size).toBe(0);
});

test('resets every selection, but keeps the category and the list of cities', () => {
  // The thunk needs a dispatch, so this one runs the reducer and keeps the result in `state`.
  let state = chosen;
  const dispatch = (action: Action) => (state = reducer(state, action));
  actions.resetFilters()(dispatch as Dispatch, () => state, {} as never);
  expect(state).toEqual({ ...fetched, selectedCategoryID: 10 });
  // Lyon stays before Bron: the options keep the order of the response and are sorted neither by
  // id nor by name.
  expect(getCitiesFilterFromItems(state)).toEqual([
    { value: 9, label: 'Lyon' },
    { value: 3, label: 'Bron' },
  ]);
});
