import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';
import { defaultMapCenter } from '@/core/edition/appConfig';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { keptAtLogout } from '@/core/store/keptAtLogout';

/** The deltas are known only once a map has been rendered. */
export type Region = Coordinates & { latitudeDelta?: number; longitudeDelta?: number };

/** The region is replaced whole, so a caller that only moves the centre must pass the old deltas too. */
const mapCenter = keptAtLogout((state: Region = defaultMapCenter, { type, payload }: Action): Region =>
  type === actionTypes.SET_MAP_CENTER ? payload : state,
);

export const mapCenterReducers = { mapCenter };

/** The home screen's map was left here, and opens here again. */
export type MapCenterState = StateOf<typeof mapCenterReducers>;
