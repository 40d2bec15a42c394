import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';
import { defaultMapCenter } from '@/core/edition/appConfig';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';

/** The deltas are known only once a map has been rendered. */
export type Region = Coordinates & { latitudeDelta?: number; longitudeDelta?: number };

/** The region is replaced whole, so a caller that only moves the centre must pass the old deltas too. */
export const mapCenter = (state: Region = defaultMapCenter, { type, payload }: Action<Region>): Region =>
  type === actionTypes.SET_MAP_CENTER && payload ? payload : state;

/** Items are requested around this point. */
export type MapCenterState = StateOf<{ mapCenter: typeof mapCenter }>;
