import type { Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SET_REFERENCE_POINT: Plain<Coordinates | null>;
  }
}

export const setReferencePoint = (point: Coordinates | null) => ({
  type: actionTypes.SET_REFERENCE_POINT,
  payload: point && { latitude: point.latitude, longitude: point.longitude },
});
