/** The server that serves the page also answers its requests. */
export const localServerURL: string = `${window.location.origin}/`;
