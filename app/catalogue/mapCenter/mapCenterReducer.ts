import { actionTypes } from '@/core/actionTypes/actionTypes';
import { keepIfEqual } from '@/core/collections/collectionHelpers';
import type { Coordinates } from '@/core/distance/Coordinates';
import { defaultMapCenter } from '@/core/edition/appConfig';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { keptAtLogout } from '@/core/store/keptAtLogout';

/** The deltas are known only once a map has been rendered. */
export type Region = Coordinates & { latitudeDelta?: number; longitudeDelta?: number };

/** The region is replaced whole, so a caller that only moves the centre must pass the old deltas too. */
export const mapCenter = keptAtLogout(
  (state: Region = defaultMapCenter, { type, payload }: Action): Region =>
    type === actionTypes.SET_MAP_CENTER ? payload : state,
);

/**
 * Distances are shown from here, which is where the home screen says that the person is or looks around. The map's
 * centre is no such point, because it also moves to a pressed pin.
 */
const distanceOrigin = keptAtLogout(
  (state: Coordinates = defaultMapCenter, { type, payload }: Action): Coordinates =>
    type === actionTypes.SET_DISTANCE_ORIGIN ? keepIfEqual(state, payload) : state,
);

export const mapCenterReducers = { mapCenter, distanceOrigin };

type State = StateOf<typeof mapCenterReducers>;

/** Items are requested around this point. */
export type MapCenterState = Pick<State, 'mapCenter'>;
export type DistanceOriginState = Pick<State, 'distanceOrigin'>;
