import type { LastReferencePoint } from '@/catalogue/referencePoint/referencePointReducer';
import type { Coordinates } from '@/core/distance/Coordinates';

import type { GooglePlace } from '../search/GooglePlace';

/** The filter bar names this, and lists, distances and the map's cards count from it. */
export type Reference = {
  /** Without an area, everything counts from the person. */
  area: {
    point: Coordinates;
    /** It is undefined until the geocoder has found one, which it can't do everywhere. */
    name: string | undefined;
    /**
     * The person chose it before the launch, or was there when the lists were requested. Then distances don't count from
     * it. It goes once the lists follow the person.
     */
    remembered?: 'choice' | 'position';
  } | null;
  userLocation: Coordinates | null;
  /** The person has chosen this, but its coordinates are still unknown. */
  awaited: GooglePlace | 'userLocation' | null;
  /** Looking up the awaited place, or the name of the area, has failed and can be repeated. */
  hasLookupFailed: boolean;
  /** The map shows another area, which counts as soon as items are requested for it. */
  isMapDragged: boolean;
};

export type LocationLabel = { kind: 'current' | 'moving' | 'unnamedArea' } | { kind: 'named'; text: string };

export const initialReference: Reference = {
  area: null,
  userLocation: null,
  awaited: null,
  hasLookupFailed: false,
  isMapDragged: false,
};

/** The lists of a launch count from where the last one left off, and so the filter bar has to name that. */
export const rememberReference = ({ latitude, longitude, area }: LastReferencePoint): Reference =>
  area
    ? {
        ...initialReference,
        area: { point: { latitude, longitude }, name: area.name, remembered: 'choice' },
        hasLookupFailed: area.name === undefined,
      }
    : initialReference;

/** A choice replaces the whole reference, so that an answer to an earlier one finds nothing that waits for it. */
export const chooseUser = (userLocation: Coordinates): Reference => ({ ...initialReference, userLocation });

export const chooseArea = ({ userLocation }: Reference, point: Coordinates, name?: string): Reference => ({
  ...initialReference,
  userLocation,
  area: { point, name },
});

export const chosenAreaOf = ({ area }: Reference) => (area?.remembered === 'position' ? null : area);

/** Returns the point that distances count from, or null while it is unknown: the person may have left an old position. */
export const pointOf = (reference: Reference) => chosenAreaOf(reference)?.point ?? reference.userLocation;

/** Tells whether the person's moves are also moves of the reference point. */
export const followsUser = ({ area, isMapDragged }: Reference) =>
  (!area || !!area.remembered) && !isMapDragged;

export const labelOf = ({ area, awaited, hasLookupFailed, isMapDragged }: Reference): LocationLabel => {
  const isLocatingPlace = awaited && awaited !== 'userLocation' && !hasLookupFailed;
  if (isMapDragged || isLocatingPlace) return { kind: 'moving' };
  if (!area) return { kind: 'current' };
  return area.name === undefined ? { kind: 'unnamedArea' } : { kind: 'named', text: area.name };
};
