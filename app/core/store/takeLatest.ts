import type { AnyRequest, Race } from './actions';

/**
 * Makes a request supersede the earlier ones of its type and key that are still in flight, so that a late response
 * never replaces a newer one. Use it for reads only: a superseded optimistic write would never be rolled back.
 */
export const takeLatest = <Request extends AnyRequest>(request: Request, race: Race = {}) => ({
  ...request,
  race,
});

export const supersedes = ({ type, race }: AnyRequest, earlier: AnyRequest) =>
  race !== undefined && !race.appends && type === earlier.type && race.key === earlier.race?.key;
