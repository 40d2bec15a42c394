import { actionTypes } from '@/core/actionTypes/actionTypes';

import type { Region } from './mapCenterReducer';

export const setMapCenter = (mapCenter: Region) => ({
  type: actionTypes.SET_MAP_CENTER,
  payload: mapCenter,
});
