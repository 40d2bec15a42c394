/*
 * Holds the view mode picked by hand and the marker selected last, both null at first and both
 * wrapped in clearedAtLogout. OverviewState is derived from the reducer map, so a slice added
 * there is typed without another edit.
 */
import type { HomeViewMode } from '@/catalogue/categories/homeViewModes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';

/** The user's choice outranks the categories' own view modes until the next launch or logout. */
const selectedManualHomeViewMode = (
  state: HomeViewMode | null = null,
  { type, payload }: Action,
): HomeViewMode | null => (type === actionTypes.SET_MANUAL_HOME_VIEW_MODE ? payload.viewMode : state);

/**
 * The payload is copied, so selecting the same marker again still gives the slice a new reference.
 */
const selectedMarker = (state: object | null = null, { type, payload }: Action): object | null =>
  type === actionTypes.SELECT_MARKER ? { ...payload } : state;

export const overviewReducers = {
  selectedManualHomeViewMode: clearedAtLogout(selectedManualHomeViewMode),
  selectedMarker: clearedAtLogout(selectedMarker),
};

export type OverviewState = StateOf<typeof overviewReducers>;
