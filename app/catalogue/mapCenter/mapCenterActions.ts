import type { Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';

import type { Region } from './mapCenterReducer';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SET_MAP_CENTER: Plain<Region>;
    SET_DISTANCE_ORIGIN: Plain<Coordinates>;
  }
}

export const setMapCenter = (mapCenter: Region) => ({
  type: actionTypes.SET_MAP_CENTER,
  payload: mapCenter,
});

export const setDistanceOrigin = ({ latitude, longitude }: Coordinates) => ({
  type: actionTypes.SET_DISTANCE_ORIGIN,
  payload: { latitude, longitude },
});
