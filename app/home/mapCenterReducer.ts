import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';
import { defaultMapCenter } from '@/core/edition/appConfig';
import type { Action } from '@/core/store/actions';

/** The point around which items are looked for. A map keeps its zoom with it. */
export type MapCenterState = { mapCenter: Coordinates };

export const mapCenter = (
  state: Coordinates = defaultMapCenter,
  { type, payload }: Action<Coordinates>,
): Coordinates => (type === actionTypes.SET_MAP_CENTER && payload ? payload : state);
