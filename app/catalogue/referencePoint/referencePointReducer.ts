import { actionTypes } from '@/core/actionTypes/actionTypes';
import { keepIfEqual } from '@/core/collections/collectionHelpers';
import type { Coordinates } from '@/core/distance/Coordinates';
import { defaultMapCenter } from '@/core/edition/appConfig';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { keptAtLogout } from '@/core/store/keptAtLogout';

export type LastReferencePoint = Coordinates & {
  /** It is missing for the person's own position, and in what earlier versions have stored. */
  area?: { name?: string };
};

/**
 * Distances count from here, which is the person or the place that the home screen's filter bar names. It is null until
 * that is known. The map's centre is no such point, because it also moves to a pressed pin.
 */
const referencePoint = keptAtLogout(
  (state: Coordinates | null = null, { type, payload }: Action): Coordinates | null =>
    type === actionTypes.SET_REFERENCE_POINT
      ? keepIfEqual(state, payload && { latitude: payload.latitude, longitude: payload.longitude })
      : state,
);

/** Items are requested around here, so that a person without a position sees some, too. The next launch starts here. */
const lastReferencePoint = keptAtLogout(
  (state: LastReferencePoint = defaultMapCenter, { type, payload }: Action): LastReferencePoint =>
    type === actionTypes.SET_REFERENCE_POINT && payload ? keepIfEqual(state, payload) : state,
);

export const referencePointReducers = { referencePoint, lastReferencePoint };

type State = StateOf<typeof referencePointReducers>;

export type ReferencePointState = Pick<State, 'referencePoint'>;
export type LastReferencePointState = Pick<State, 'lastReferencePoint'>;
