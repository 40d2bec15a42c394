/**
 * Options for `fetch`. A browser opens six connections to a host, and on a slow network photos keep them busy for a minute.
 * Requests without cookies, which our servers don't ask for, get six of their own. A phone would only lose its cookies.
 */
export const ownConnections: RequestInit = typeof document === 'undefined' ? {} : { credentials: 'omit' };
