import { useRef, useState } from 'react';

import type { Coordinates } from '@/core/distance/Coordinates';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import { useReconnect } from '@/core/react/useReconnect';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';

import { type DrivingRoute, getDrivingRoute } from './directionsApi';

export type Directions =
  | { status: 'loading'; origin?: Coordinates }
  | { status: 'ready'; origin: Coordinates; route: DrivingRoute }
  | { status: 'failed'; origin?: Coordinates; errorKey: TextKey };

const noRoute = { status: 'failed', errorKey: 'place_directions_no_route_found_text' } as const;

/**
 * Finds the route from the user's first position. After a failure, the next position tries again, and so does the
 * return of the network.
 */
export const useDirections = (destination: Coordinates | undefined) => {
  const { locale } = useTranslation();
  const [directions, setDirections] = useState<Directions>(destination ? { status: 'loading' } : noRoute);
  const hasOrigin = useRef(false);

  const onUserLocationChange = (origin: Coordinates) => {
    if (!destination || hasOrigin.current) return;
    hasOrigin.current = true;
    // Each new position tries a failed route again, so its error stays until a search has ended.
    setDirections((current) =>
      current.status === 'failed' && current.origin ? current : { status: 'loading', origin },
    );
    getDrivingRoute(origin, destination, locale).then(
      (route) => setDirections({ status: 'ready', origin, route }),
      (error: unknown) => {
        hasOrigin.current = false;
        const errorKey = ifIsNetworkRequestFailedError(error)
          ? 'general_errors_no_connection'
          : noRoute.errorKey;
        setDirections({ status: 'failed', origin, errorKey });
      },
    );
  };

  const failedOrigin = directions.status === 'failed' ? directions.origin : undefined;
  useReconnect(() => {
    if (!failedOrigin) return;
    setDirections({ status: 'loading', origin: failedOrigin });
    onUserLocationChange(failedOrigin);
  }, !!failedOrigin);

  // A route that has its origin stays valid when the position is lost afterwards.
  const onUserLocationUnavailable = () => {
    if (!hasOrigin.current) setDirections({ status: 'failed', errorKey: 'home_no_position_message' });
  };

  return { directions, onUserLocationChange, onUserLocationUnavailable };
};
