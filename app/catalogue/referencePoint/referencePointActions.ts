import type { Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';

import type { LastReferencePoint } from './referencePointReducer';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SET_REFERENCE_POINT: Plain<LastReferencePoint | null>;
  }
}

/** `area` is what the person has chosen, if the point isn't their own position. */
export const setReferencePoint = (point: Coordinates | null, area?: LastReferencePoint['area']) => ({
  type: actionTypes.SET_REFERENCE_POINT,
  payload: point && {
    latitude: point.latitude,
    longitude: point.longitude,
    ...(area && { area: { name: area.name } }),
  },
});
