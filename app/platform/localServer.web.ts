const { protocol, hostname, origin } = window.location;

/**
 * The local server serves both the built page and the API. In development Metro serves the page from another port.
 */
export const localServerURL: string = __DEV__ ? `${protocol}//${hostname}:4000/` : `${origin}/`;
