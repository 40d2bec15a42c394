/*
 * Declares the payloads of three actions and builds them. Two carry plain values for reducers, and
 * the third is a thunk that requests an address through the injected API client. The augmentation
 * of ActionShapes gives each action key the type of its payload or result.
 */
import type { HomeViewMode } from '@/catalogue/categories/homeViewModes';
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';
import { addressByCoordinatesURL } from '@/core/http/apiURLs';
import type { ActionResult, Thunk } from '@/core/store/actions';

import { CoordinatesAddress } from './CoordinatesAddress';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SET_MANUAL_HOME_VIEW_MODE: Plain<{ viewMode: HomeViewMode }>;
    SELECT_MARKER: Plain<object>;
    FETCH_ADDRESS_BY_COORDINATES: Async<CoordinatesAddress>;
  }
}

export const setManualHomeViewMode = (viewMode: HomeViewMode) => ({
  type: actionTypes.SET_MANUAL_HOME_VIEW_MODE,
  payload: { viewMode },
});

export const selectMarker = (marker: object) => ({ type: actionTypes.SELECT_MARKER, payload: marker });

/**
 * The request starts as soon as the thunk runs, and the caller gets back what dispatch returns.
 * CoordinatesAddress is built from the data part of the JSON alone.
 */
export const fetchAddressByCoordinates =
  ({ latitude, longitude }: Coordinates): Thunk<Promise<ActionResult<CoordinatesAddress>>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type: actionTypes.FETCH_ADDRESS_BY_COORDINATES,
      promise: api
        .get(`${addressByCoordinatesURL}?latitude=${latitude}&longitude=${longitude}`)
        .then(({ json }) => CoordinatesAddress.fromJSON(json.data)),
    });
