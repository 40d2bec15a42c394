/*
 * Registers the payload type of SET_MAP_CENTER among the shared action shapes and creates the
 * action that carries a region to the reducer.
 */
import type { Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';

import type { Region } from './mapCenterReducer';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SET_MAP_CENTER: Plain<Region>;
  }
}

export const setMapCenter = (mapCenter: Region) => ({
  type: actionTypes.SET_MAP_CENTER,
  payload: mapCenter,
});
