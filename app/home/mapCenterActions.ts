/*
 * Builds the action with which the `mapCenter` reducer replaces its stored point.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';

export const setMapCenter = (mapCenter: Coordinates) => ({
  type: actionTypes.SET_MAP_CENTER,
  payload: mapCenter,
});
