const { protocol, hostname, origin } = window.location;

/** The server that serves the built page also answers its requests. While developing, another one serves the page. */
export const localServerURL: string = __DEV__ ? `${protocol}//${hostname}:4000/` : `${origin}/`;
