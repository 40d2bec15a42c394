import { ApiResponse } from '@/core/http/ApiResponse';
import { transportFailure, withResponseTimeout } from '@/core/http/transportFailure';
import { tryTwice } from '@/core/http/tryTwice';
import { ownConnections } from '@/platform/ownConnections';

/**
 * Resolves to the JSON body of a 200 response, and to undefined for any other. The URL contains the service's key, so
 * neither the response nor the platform's error is passed on: both may quote it, and could end up in a log.
 */
export const fetchOutsideService = async <Body>(url: string): Promise<Body | undefined> => {
  const request = tryTwice(() => fetch(url, { ...ownConnections, headers: { Accept: 'application/json' } }))
    .then(ApiResponse.fromFetchResponse)
    .catch(() => Promise.reject(transportFailure(undefined)));
  const { status, json } = await withResponseTimeout(request);
  return status === 200 ? json : undefined;
};
