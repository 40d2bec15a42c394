import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Coordinates } from '@/core/distance/Coordinates';
import { defaultMapCenter } from '@/core/edition/appConfig';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';

/** What a map shows. How many degrees it spans is known once there was a map. */
export type Region = Coordinates & { latitudeDelta?: number; longitudeDelta?: number };

/** Replaced whole: who moves only the point hands over the old region with another latitude and longitude. */
export const mapCenter = (state: Region = defaultMapCenter, { type, payload }: Action<Region>): Region =>
  type === actionTypes.SET_MAP_CENTER && payload ? payload : state;

/** Items are requested around this point. */
export type MapCenterState = StateOf<{ mapCenter: typeof mapCenter }>;
