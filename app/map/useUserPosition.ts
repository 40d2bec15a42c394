import { useEffect, useEffectEvent, useState } from 'react';

import { checkLocationEnabled } from '@/core/location/locationPermission';
import { useTranslation } from '@/localisation/useTranslation';
import { geolocation, type Position } from '@/platform/geolocation';
import { type PositionError, PositionErrorCode } from '@/platform/PositionError';

export type UserPosition = Position['coords'];

type Options = {
  /** Nothing is requested before this is true. */
  isEnabled: boolean;
  followsMoves: boolean;
  /** When true, Android users are asked to switch on disabled location services first. */
  checksServices: boolean;
  /** `isFirst` is also true for a position that only arrives after the first request has failed. */
  onChange: (position: UserPosition, isFirst: boolean) => void;
  onUnavailable: () => void;
};

const MIN_MOVE_IN_METRES = 3;

/**
 * Requests the user's position once, and then follows it. The returned function starts again. While there is no position,
 * this also happens by itself whenever the user may have allowed it, without a prompt or a report of failure.
 */
export const useUserPosition = ({
  isEnabled,
  followsMoves,
  checksServices,
  onChange,
  onUnavailable,
}: Options) => {
  const { locale } = useTranslation();
  const [position, setPosition] = useState<UserPosition>();
  const [attempt, setAttempt] = useState({ isAutomatic: false });
  const reportChange = useEffectEvent(onChange);
  const reportUnavailable = useEffectEvent(onUnavailable);
  const request = useEffectEvent(async () => {
    if (checksServices) await checkLocationEnabled(locale, !attempt.isAutomatic);
    return geolocation.getCurrentPosition({ enableHighAccuracy: false });
  });

  const hasPosition = position !== undefined;
  useEffect(
    () =>
      isEnabled && !hasPosition
        ? geolocation.onAvailabilityChange(() => setAttempt({ isAutomatic: true }))
        : undefined,
    [isEnabled, hasPosition],
  );

  useEffect(() => {
    if (!isEnabled) return undefined;
    let isCancelled = false;
    let stopWatching: (() => void) | undefined;
    let last: UserPosition | undefined;

    const record = ({ coords }: Position) => {
      if (last?.latitude === coords.latitude && last.longitude === coords.longitude) return;
      const isFirst = !last;
      last = coords;
      setPosition(coords);
      reportChange(coords, isFirst);
    };

    const forget = ({ code }: PositionError) => {
      if (code === PositionErrorCode.permissionDenied) setPosition(undefined);
    };

    const start = (first?: Position) => {
      if (isCancelled) return;
      if (first) record(first);
      else if (!attempt.isAutomatic) reportUnavailable();
      // The watch starts only now, so that the user never gets two permission prompts at once.
      if (followsMoves)
        stopWatching = geolocation.watchPosition({ distanceFilter: MIN_MOVE_IN_METRES }, record, forget);
    };
    request().then(start, () => start());

    return () => {
      isCancelled = true;
      stopWatching?.();
    };
  }, [isEnabled, followsMoves, attempt]);

  return [position, () => setAttempt({ isAutomatic: false })] as const;
};
